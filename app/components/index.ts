export { AppLayout } from './AppLayout';
export { AnimatedFlatList, AnimatedScrollView } from './animatedLists';
export { BankInitialIcon } from './BankInitialIcon';
export { BottomTabsFiller, bottomTabsSize } from './BottomTabsFiller';
export { BottomContainer, SubmitButton } from './bottomBars';
export { type CardRow, CardSection, type CardSectionProps } from './CardSection';
export { CategoryPicker } from './CategoryPicker';
export { ChoiceTile } from './ChoiceTile';
export { FullWidthImage } from './FullWidthImage';
export { LabelValueColumn, LabelValueRow } from './labeledValues';
export { PackageTiles, packageIcons } from './PackageTiles';
export { SectionCard } from './SectionCard';
export { ServiceCard } from './ServiceCard';
export { ServiceLinkCard } from './ServiceLinkCard';
export { TarvikImage } from './TarvikImage';
export { TextWithLinks } from './TextWithLinks';
export { UploadSingleImage } from './UploadSingleImage';
export { useCreatePayableOrder } from './useCreatePayableOrder';
export { useDelayedTrue } from './useDelayedTrue';
export { useFadeAnimation } from './useFadeAnimation';
export {
  fadeInRight,
  fadeInUp,
  fadeOutDown,
  fadeOutLeft,
  useKeyframeAnimation,
} from './useKeyframeAnimation';
export { useLeaveWhenNotFound } from './useLeaveWhenNotFound';
export { useOnReturnToScreen } from './useOnReturnToScreen';
export { usePositionAnimation } from './usePositionAnimation';
export { useQrCodeScanner } from './useQrCodeScanner';
export { useScrollOffset } from './useScrollOffset';
export { useShareScreenshot } from './useShareScreenshot';
export { useIsCurrentFormSubmitting, useIsSubmitting, useSubmit } from './useSubmit';
export { useSubscriptionPackageChoice } from './useSubscriptionPackageChoice';
export { useUploadFormFile } from './useUploadFormFile';
export { WebPage } from './WebPage';

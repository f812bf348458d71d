import X from 'lucide-react-native/icons/x';
import type { ComponentProps } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { emptyNewListing } from '@/app/state';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, FormLayout, showDialog, spacing, TopAppBar } from '@/ui-kit';
import { useDraft, useIsLicensing } from './useDraft';

interface AddingListingLayoutProps extends Omit<ComponentProps<typeof FormLayout>, 'appBar'> {
  /** The way back leads out of the flow, which is asked about first. */
  isFirstPage?: boolean;
  hideExitButton?: boolean;
}

/** Ends the flow: the draft is emptied, and the map shown. */
export function useBackToMainScreen() {
  const { navigate } = useAppNavigation();
  const draft = useDraft();
  return () => {
    // One that is on its way may come back refused.
    if (!draft.isBeingSent()) draft.change(emptyNewListing());
    navigate('MapScreen');
  };
}

/** The frame of every page that adds a listing. Without `onPrev` the way back leads to the page before. */
export function AddingListingLayout({
  isFirstPage,
  hideExitButton,
  headerText,
  onPrev,
  ...layout
}: AddingListingLayoutProps) {
  const { goBack } = useAppNavigation();
  const backToMainScreen = useBackToMainScreen();
  const confirmExit = () =>
    showDialog({
      message: strings('exit_adding'),
      cancelable: true,
      buttons: {
        neutral: { text: strings('back') },
        positive: { text: strings('sure'), onPress: backToMainScreen },
      },
    });
  const leave = isFirstPage ? confirmExit : (onPrev ?? goBack);

  return (
    <FormLayout
      nextText={strings('next')}
      backText={strings('back')}
      contentContainerStyle={spacing.p4}
      isSending={useIsLicensing()}
      {...layout}
      onPrev={leave}
      appBar={
        <TopAppBar
          text={headerText}
          goBack={leave}
          right={
            hideExitButton ? undefined : (
              <ClickableIcon
                icon={X}
                size={30}
                color={colors.PRIMARY}
                onPress={confirmExit}
                accessibilityLabel={strings('EXIT_ADD_LISTING')}
              />
            )
          }
        />
      }
    />
  );
}

export { BottomTabsFiller, bottomTabsSize } from './BottomTabsFiller';
export { CategoryPicker } from './CategoryPicker';
export { FullWidthImage } from './FullWidthImage';
export { LinkedText } from './LinkedText';
export { SectionCard } from './SectionCard';
export { ServiceCard } from './ServiceCard';
export { TarvikImage } from './TarvikImage';
export { UploadSingleImage } from './UploadSingleImage';

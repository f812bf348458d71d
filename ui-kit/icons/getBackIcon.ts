import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { isRTL } from '../theme';

/** Returns the arrow for back buttons: it points left in English and right in Arabic. */
export const getBackIcon = (forceRtlStorybook?: boolean) =>
  isRTL(forceRtlStorybook) ? ArrowRight : ArrowLeft;

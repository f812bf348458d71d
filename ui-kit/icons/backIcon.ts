import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { isRTL } from '../theme';

/** The arrow that points back along the reading direction. */
export const backIcon = (forceRtlStorybook?: boolean) => (isRTL(forceRtlStorybook) ? ArrowRight : ArrowLeft);

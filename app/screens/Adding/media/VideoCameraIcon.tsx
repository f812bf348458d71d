import Video from 'lucide-react-native/icons/video';
import { colors, type IconDrawing } from '@/ui-kit';

export const VideoCameraIcon: IconDrawing = (props) => (
  <Video width={30} height={30} strokeWidth={1.5} {...props} color={colors.GRAY_05} />
);

import Video from 'lucide-react-native/icons/video';
import { colors, type IconComponent } from '@/ui-kit';

export const VideoCameraIcon: IconComponent = (props) => (
  <Video width={30} height={30} strokeWidth={1.5} {...props} color={colors.GRAY_05} />
);

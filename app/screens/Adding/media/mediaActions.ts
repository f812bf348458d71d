import Camera from 'lucide-react-native/icons/camera';
import Images from 'lucide-react-native/icons/images';
import Rotate3d from 'lucide-react-native/icons/rotate-3d';
import type { TranslationKey } from '@/app/texts';
import type { IconComponent } from '@/ui-kit';
import { VideoCameraIcon } from './VideoCameraIcon';

export interface MediaActions {
  onUploadImagePressed: () => void;
  onOpenCameraPressed: () => void;
  onUploadVideoPressed: () => void;
  onAddTourPressed: () => void;
}

interface MediaAction {
  name: keyof MediaActions;
  text: TranslationKey;
  icon: IconComponent;
}

/**
 * The buttons for adding photos, videos, and a virtual tour. Shown both while the editor is empty and
 * afterwards.
 */
export const mediaActions: MediaAction[] = [
  { name: 'onUploadImagePressed', text: 'upload_image_or_video', icon: Images },
  { name: 'onOpenCameraPressed', text: 'add_image_from_camera', icon: Camera },
  { name: 'onUploadVideoPressed', text: 'add_video_from_camera', icon: VideoCameraIcon },
  { name: 'onAddTourPressed', text: 'add_virtual_tour', icon: Rotate3d },
];

import Bird from 'lucide-react-native/icons/bird';
import Ghost from 'lucide-react-native/icons/ghost';
import Share2 from 'lucide-react-native/icons/share-2';
import { appConfig } from '@/app/core/config';
import { openUrl, share } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import type { IconComponent } from '@/ui-kit';
import { InstagramIcon } from './InstagramIcon';

export interface SocialLink {
  label: string;
  icon: IconComponent;
  onPress: () => void;
}

export const getSocialAccountLinks = (): SocialLink[] => [
  { label: 'Snapchat', icon: Ghost, onPress: () => openUrl(appConfig.snapchatUrl) },
  { label: 'Twitter', icon: Bird, onPress: () => openUrl(appConfig.twitterUrl) },
  { label: 'Instagram', icon: InstagramIcon, onPress: () => openUrl(appConfig.instagramUrl) },
];

/** Returns a menu item that opens the share dialog with the app's download link. */
export const getShareAppMenuItem = (): SocialLink => ({
  label: strings('share_app'),
  icon: Share2,
  onPress: () => share({ url: `${appConfig.appUrl}/download_app` }),
});

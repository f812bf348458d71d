import Bird from 'lucide-react-native/icons/bird';
import Ghost from 'lucide-react-native/icons/ghost';
import Share2 from 'lucide-react-native/icons/share-2';
import { appConfig } from '@/app/core/config';
import { openUrl, share } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import type { IconDrawing } from '@/ui-kit';
import { InstagramIcon } from './InstagramIcon';

export interface SocialLink {
  label: string;
  icon: IconDrawing;
  onPress: () => void;
}

export const accountLinks = (): SocialLink[] => [
  { label: 'Snapchat', icon: Ghost, onPress: () => openUrl(appConfig.snapchatUrl) },
  { label: 'Twitter', icon: Bird, onPress: () => openUrl(appConfig.twitterUrl) },
  { label: 'Instagram', icon: InstagramIcon, onPress: () => openUrl(appConfig.instagramUrl) },
];

/** Hands on the page that the app is downloaded from. */
export const shareLink = (): SocialLink => ({
  label: strings('share_app'),
  icon: Share2,
  onPress: () => share({ url: `${appConfig.appUrl}/download_app` }),
});

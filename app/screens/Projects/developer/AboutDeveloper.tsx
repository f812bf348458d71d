import Ghost from 'lucide-react-native/icons/ghost';
import Music2 from 'lucide-react-native/icons/music-2';
import { StyleSheet } from 'react-native';
import { InstagramIcon, SocialIcons, type SocialLink } from '@/app/components/about';
import { openUrl } from '@/app/core/helpers';
import { getTourUrl } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import type { DeveloperProfile } from '../operations';
import { ScreenSection } from '../parts/ScreenSection';
import { LinkedInIcon, XIcon } from './networkIcons';

const networks = [
  { field: 'social_tiktok', label: 'TikTok', icon: Music2 },
  { field: 'social_snapchat', label: 'Snapchat', icon: Ghost },
  { field: 'social_linkedin', label: 'LinkedIn', icon: LinkedInIcon },
  { field: 'social_instagram', label: 'Instagram', icon: InstagramIcon },
  { field: 'social_x', label: 'X', icon: XIcon },
] as const;

export function AboutDeveloper({ developer }: { developer: DeveloperProfile }) {
  const links = networks.flatMap(({ field, ...network }): SocialLink[] => {
    const address = getTourUrl(developer[field]);
    return address ? [{ ...network, onPress: () => openUrl(address) }] : [];
  });
  return (
    <ScreenSection title={strings('about_us')}>
      <TarvikText type="body-2" color={colors.GRAY_05}>
        {developer.about}
      </TarvikText>
      {links.length > 0 && <SocialIcons links={links} size={46} style={styles.icons} />}
    </ScreenSection>
  );
}

const styles = StyleSheet.create({ icons: { gap: 10 } });

import Headset from 'lucide-react-native/icons/headset';
import Languages from 'lucide-react-native/icons/languages';
import Newspaper from 'lucide-react-native/icons/newspaper';
import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, TarvikText } from '@/ui-kit';

interface AboutLinksProps {
  onLanguage: () => void;
  onContact: () => void;
}

export function AboutLinks({ onLanguage, onContact }: AboutLinksProps) {
  const links = [
    { title: appConfig.lang === 'ar' ? 'English' : 'عربي', icon: Languages, open: onLanguage },
    { title: strings('contact_us'), icon: Headset, open: onContact },
    { title: strings('tarvikBlog'), icon: Newspaper, open: () => openUrl(appConfig.blogUri) },
  ];
  return (
    <View style={styles.row}>
      {links.map(({ title, icon: Icon, open }, index) => (
        <BaseTarvikPressable
          key={title}
          accessibilityRole="button"
          accessibilityLabel={title}
          onPress={open}
          containerStyle={[styles.link, index > 0 && styles.line]}
          style={styles.content}
        >
          <Icon width={22} height={22} color={colors.PRIMARY} />
          <TarvikText type="caption-1" textAlign="center" numberOfLines={2}>
            {title}
          </TarvikText>
        </BaseTarvikPressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  link: { flex: 1 },
  line: { borderStartWidth: 1, borderColor: colors.GRAY_02 },
  content: { alignItems: 'center', gap: 6, padding: 8 },
});

import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, TarvikIconContainer } from '@/ui-kit';
import type { SocialLink } from './socialLinks';

interface SocialIconsProps {
  links: SocialLink[];
  size: number;
  style?: StyleProp<ViewStyle>;
}

export function SocialIcons({ links, size, style }: SocialIconsProps) {
  return (
    <View style={[styles.row, style]}>
      {links.map(({ label, icon, onPress }) => (
        <TarvikIconContainer
          key={label}
          accessibilityLabel={label}
          icon={icon}
          iconSize={size * 0.55}
          iconColor={colors.PRIMARY}
          width={size}
          height={size}
          backgroundColor={colors.WHITE}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignSelf: 'center' } });

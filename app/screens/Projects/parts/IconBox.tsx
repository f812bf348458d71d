import { StyleSheet, View } from 'react-native';
import { SvgPicture } from '@/platform/svgPicture';
import { colors, type IconComponent, rounded } from '@/ui-kit';

export interface BoxedIcon {
  /** URL of an SVG icon on the server. */
  icon_url_svg?: string | null;
  icon?: IconComponent;
}

const ICON = 22;

export function IconBox({ icon_url_svg, icon: Icon }: BoxedIcon) {
  return (
    <View style={styles.box}>
      {icon_url_svg ? <SvgPicture uri={icon_url_svg} size={ICON} /> : null}
      {Icon && <Icon width={ICON} height={ICON} color={colors.PRIMARY_07} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
    ...rounded.sm,
  },
});

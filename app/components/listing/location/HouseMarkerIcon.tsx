import { Image, StyleSheet, View } from 'react-native';
import home from '@/app/assets/home.png';
import { colors, type IconComponent, transparentColor } from '@/ui-kit';

/** Shows a house, or the given icon, in a green circle with a lighter border. */
export function HouseMarkerIcon({ icon: Icon }: { icon?: IconComponent }) {
  return (
    <View style={styles.halo}>
      <View style={styles.circle}>
        {Icon ? (
          <Icon width={20} height={20} color={colors.WHITE} />
        ) : (
          <Image source={home} style={styles.house} resizeMode="contain" />
        )}
      </View>
    </View>
  );
}

const round = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

const styles = StyleSheet.create({
  halo: { ...round(50), backgroundColor: transparentColor(colors.PRIMARY_05, 0.33) },
  circle: { ...round(30), backgroundColor: colors.PRIMARY },
  house: { width: 20, height: 20, tintColor: colors.WHITE },
});

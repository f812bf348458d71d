import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Rect } from 'react-native-svg';
import { colors, TarvikText } from '@/ui-kit';

const textLogos = {
  VISA: { text: 'VISA', color: colors.BLUE_10 },
  MADA: { text: 'mada', color: colors.GRAY_08 },
};

function BrandLogo({ type }: { type: string }) {
  if (type === 'MASTERCARD') {
    return (
      <Svg width={34} height={20} viewBox="0 0 34 20">
        <Circle cx={12} cy={10} r={9} fill={colors.RED} />
        <Circle cx={22} cy={10} r={9} fill={colors.YELLOW_05} fillOpacity={0.85} />
      </Svg>
    );
  }
  const { text, color } = textLogos[type as keyof typeof textLogos];
  return (
    <>
      {type === 'MADA' && (
        <Svg width={30} height={5} viewBox="0 0 30 5">
          <Rect width={30} height={2} fill={colors.BLUE} />
          <Rect y={3} width={30} height={2} fill={colors.PRIMARY} />
        </Svg>
      )}
      <TarvikText type="body-3" fontWeight="semiBold" color={color} numberOfLines={1}>
        {text}
      </TarvikText>
    </>
  );
}

/** Shows the logo of the card's network (Visa, mada, or Mastercard). Shows nothing for other networks. */
export function CardBrand({ type }: { type?: string | null }) {
  if (!type || !(type in textLogos || type === 'MASTERCARD')) return null;
  return (
    <View aria-hidden style={styles.card}>
      <BrandLogo type={type} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 46,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    borderRadius: 5,
    backgroundColor: colors.WHITE,
  },
});

import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui-kit';

/** Illustration: a house between stacks of coins. */
export function LoanIllustration() {
  return (
    <Svg width={166.09} height={131.86} viewBox="0 0 166 132" aria-hidden>
      <Circle cx={83} cy={66} r={60} fill={colors.BLUE_01} />
      <Path d="M45 66l38-32 38 32z" fill={colors.BLUE} />
      <Rect x={54} y={64} width={58} height={40} rx={3} fill={colors.WHITE} />
      <Rect x={76} y={78} width={15} height={26} rx={2} fill={colors.PRIMARY} />
      <Rect x={61} y={72} width={10} height={10} rx={2} fill={colors.BLUE_02} />
      <Rect x={96} y={72} width={10} height={10} rx={2} fill={colors.BLUE_02} />
      {[0, 1, 2, 3].map((coin) => (
        <Rect key={coin} x={118} y={97 - coin * 9} width={28} height={7} rx={3.5} fill={colors.GOLDEN} />
      ))}
      {[0, 1].map((coin) => (
        <Rect key={coin} x={20} y={97 - coin * 9} width={28} height={7} rx={3.5} fill={colors.GOLDEN_04} />
      ))}
      <Rect x={14} y={106} width={138} height={4} rx={2} fill={colors.BLUE_02} />
    </Svg>
  );
}

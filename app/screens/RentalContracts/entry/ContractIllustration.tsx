/*
 * Draws a small decorative picture from plain shapes in the app's colors, hidden from screen
 * readers.
 */
import Svg, { Path, Rect } from 'react-native-svg';
import { colors } from '@/ui-kit';

/** Illustration: a signed contract between a house and a shop. */
export function ContractIllustration() {
  // The view box equals the size, so one unit is one point. Later shapes cover earlier ones, so
  // the sheet has to come before its lines and signature. Walls and sheet end at y 52, where the
  // ground begins: the house wall is 29 + 23 = 52. The sheet is centered at 45 + 38 / 2 = 64, half
  // of 128.
  return (
    <Svg width={128} height={56} viewBox="0 0 128 56" aria-hidden>
      <Rect x={0} y={52} width={128} height={3} rx={1.5} fill={colors.BLUE_02} />
      <Path d="M4 30l16-14 16 14z" fill={colors.BLUE} />
      <Rect x={8} y={29} width={24} height={23} fill={colors.BLUE_01} />
      <Rect x={16} y={38} width={8} height={14} fill={colors.PRIMARY} />
      <Rect x={94} y={28} width={28} height={24} fill={colors.BLUE_01} />
      <Path d="M92 20h32l2 9h-36z" fill={colors.PRIMARY} />
      <Rect x={98} y={34} width={10} height={18} fill={colors.BLUE} />
      <Rect x={111} y={34} width={8} height={8} fill={colors.WHITE} />
      <Rect
        x={45}
        y={2}
        width={38}
        height={50}
        rx={3}
        fill={colors.WHITE}
        stroke={colors.BLUE}
        strokeWidth={2}
      />
      {[12, 19, 26].map((line) => (
        <Rect key={line} x={52} y={line} width={24} height={3} rx={1.5} fill={colors.BLUE_02} />
      ))}
      <Path
        d="M53 42c4-8 7-8 6-2s4 2 6-1 3 3 9 1"
        fill="none"
        stroke={colors.PRIMARY}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}

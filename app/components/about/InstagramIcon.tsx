import Svg, { Circle, Rect } from 'react-native-svg';

interface InstagramIconProps {
  width?: number;
  height?: number;
  color?: string;
}

export function InstagramIcon({ width = 24, height = 24, color = 'black' }: InstagramIconProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none" stroke={color} strokeWidth={2}>
      <Rect x={3} y={3} width={18} height={18} rx={5} />
      <Circle cx={12} cy={12} r={4} />
      <Circle cx={17} cy={7} r={0.5} />
    </Svg>
  );
}

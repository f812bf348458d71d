import Svg, { Circle, Rect, type SvgProps } from 'react-native-svg';

export function PhoneIcon(props: SvgProps) {
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
      <Rect x={4.5} y={1} width={11} height={18} rx={2} stroke="#52b44a" strokeWidth={2} />
      <Circle cx={10} cy={15.2} r={1.2} fill="#52b44a" />
    </Svg>
  );
}

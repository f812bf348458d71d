import Svg, { Circle, ClipPath, Defs, G, Path, Rect, type SvgProps } from 'react-native-svg';

export function PhoneIcon(props: SvgProps) {
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" {...props}>
      <Defs>
        <ClipPath id="handset">
          <Rect width={20} height={20} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#handset)" fill="#52b44a">
        <Path
          fillRule="evenodd"
          d="M6.5 0h7A2.5 2.5 0 0 1 16 2.5v15a2.5 2.5 0 0 1-2.5 2.5h-7A2.5 2.5 0 0 1 4 17.5v-15A2.5 2.5 0 0 1 6.5 0ZM5.75 3v11.5h8.5V3Z"
        />
        <Circle cx={10} cy={17.2} r={1.2} fill="#fff" />
      </G>
    </Svg>
  );
}

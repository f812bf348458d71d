import Svg, { Path } from 'react-native-svg';

const WHOLE = 'M12 1.8l3.1 6.4 7 1-5.1 4.9 1.3 7-6.3-3.4-6.3 3.4 1.3-7L1.9 9.2l7-1z';
const RIGHT_HALF = 'M12 1.8l3.1 6.4 7 1-5.1 4.9 1.3 7-6.3-3.4z';

interface StarIconProps {
  size: number;
  color: string;
  /** If true, only the right half of the star is shown. */
  half?: boolean;
}

export function StarIcon({ size, color, half }: StarIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path
        d={half ? RIGHT_HALF : WHOLE}
        fill={color}
        stroke={color}
        strokeWidth={half ? 0 : 1}
        strokeLinejoin="round"
      />
    </Svg>
  );
}

import type { ReactNode } from 'react';
import Svg, { Path, Rect } from 'react-native-svg';

interface NetworkIconProps {
  width?: number;
  height?: number;
  color?: string;
}

const createIcon = (shapes: ReactNode) =>
  function NetworkIcon({ width = 24, height = 24, color = 'black' }: NetworkIconProps) {
    return (
      <Svg width={width} height={height} viewBox="0 0 24 24" fill="none" stroke={color} strokeWidth={2}>
        {shapes}
      </Svg>
    );
  };

export const LinkedInIcon = createIcon(
  <>
    <Rect x={3} y={3} width={18} height={18} rx={3} />
    <Path d="M8 11v6M8 7v1.5M12 17v-6M12 13.5a2.25 2.25 0 0 1 4.5 0V17" />
  </>,
);

export const XIcon = createIcon(<Path d="M4 4h4l12 16h-4ZM19.5 4l-6.3 7M10.5 13.7L4.5 20" />);

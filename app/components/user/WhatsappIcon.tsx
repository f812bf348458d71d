import Svg, { Path } from 'react-native-svg';

interface WhatsappIconProps {
  width?: number;
  height?: number;
  color?: string;
}

export function WhatsappIcon({ width = 24, height = 24, color = 'black' }: WhatsappIconProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M3 21l1.4-4.6A9 9 0 1 1 7.8 19.8z"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M9.6 7.9c-.9.3-1.5 1.2-1.2 2.5.6 2.4 2.6 4.5 5.1 5.2 1.3.3 2.2-.3 2.5-1.2.1-.4 0-.7-.3-.9l-1.5-.9c-.3-.2-.6-.1-.8.1l-.6.7c-1.1-.5-1.9-1.3-2.4-2.4l.7-.6c.2-.2.3-.5.1-.8l-.8-1.4c-.2-.3-.5-.4-.8-.3z"
        fill={color}
      />
    </Svg>
  );
}

import type { ComponentType } from 'react';

/** An SVG icon component with props for its size and color. */
export type IconComponent = ComponentType<{
  width?: number;
  height?: number;
  color?: string;
  opacity?: number;
  strokeWidth?: number;
  'aria-hidden'?: boolean;
}>;

export interface IconProps {
  icon?: IconComponent;
  size?: number;
  color?: string;
  /** Overrides `size`. */
  iconSize?: number;
  /** Overrides `color`. */
  iconColor?: string;
  opacity?: number;
  strokeWidth?: number;
}

export function IconTranslatorComponent({
  icon: Icon,
  size,
  color,
  iconSize = size,
  iconColor = color,
  ...svgProps
}: IconProps) {
  if (!Icon) return null;
  return <Icon aria-hidden width={iconSize} height={iconSize} color={iconColor} {...svgProps} />;
}

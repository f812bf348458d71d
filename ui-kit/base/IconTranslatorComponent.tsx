import type { ComponentType } from 'react';

/** Any vector drawing that takes its size and colour. */
export type IconDrawing = ComponentType<{
  width?: number;
  height?: number;
  color?: string;
  opacity?: number;
  strokeWidth?: number;
  'aria-hidden'?: boolean;
}>;

export interface IconProps {
  icon?: IconDrawing;
  size?: number;
  color?: string;
  /** Beats `size`. */
  iconSize?: number;
  /** Beats `color`. */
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
  ...look
}: IconProps) {
  if (!Icon) return null;
  return <Icon aria-hidden width={iconSize} height={iconSize} color={iconColor} {...look} />;
}

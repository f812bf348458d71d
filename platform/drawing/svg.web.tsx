// Stands for react-native-svg in a browser, which draws these shapes by itself: every icon
// of a list costs a fraction.
import { forwardRef } from 'react';
import { unstable_createElement } from 'react-native-web';

const shape = (tag: string) =>
  // Knows the styles of React Native.
  forwardRef<SVGElement, object>((props, ref) => unstable_createElement(tag, { ...props, ref }));

export const Svg = shape('svg');
export const Circle = shape('circle');
export const ClipPath = shape('clipPath');
export const Defs = shape('defs');
export const Ellipse = shape('ellipse');
export const G = shape('g');
export const Line = shape('line');
export const Path = shape('path');
export const Polygon = shape('polygon');
export const Polyline = shape('polyline');
export const Rect = shape('rect');
export default Svg;

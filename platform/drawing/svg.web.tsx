// Replaces react-native-svg in the browser, which renders SVG elements by itself and much faster.
import { forwardRef } from 'react';
import { unstable_createElement } from 'react-native-web';

const createShape = (tag: string) =>
  // Use `unstable_createElement`, because it accepts React Native styles.
  forwardRef<SVGElement, object>((props, ref) => unstable_createElement(tag, { ...props, ref }));

export const Svg = createShape('svg');
export const Circle = createShape('circle');
export const ClipPath = createShape('clipPath');
export const Defs = createShape('defs');
export const Ellipse = createShape('ellipse');
export const G = createShape('g');
export const Line = createShape('line');
export const Path = createShape('path');
export const Polygon = createShape('polygon');
export const Polyline = createShape('polyline');
export const Rect = createShape('rect');
export default Svg;

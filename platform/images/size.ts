import type { ResizeOptions } from './types';

interface Size {
  width: number;
  height: number;
}

export function shrinkToFit(image: Size, box: Size, fit: ResizeOptions['fit'] = 'cover'): Size {
  const ratios = [box.width / image.width, box.height / image.height];
  const scale = Math.min(1, fit === 'cover' ? Math.max(...ratios) : Math.min(...ratios));
  return { width: Math.round(image.width * scale), height: Math.round(image.height * scale) };
}

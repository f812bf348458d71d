import { createContext, use } from 'react';
import type { Canvas } from './browserCanvas';

export const CanvasContext = createContext<Canvas | null>(null);

export function useCanvas() {
  const canvas = use(CanvasContext);
  if (!canvas) {
    throw new Error('Markers and shapes stand inside a MapView.');
  }
  return canvas;
}

import { type ReactNode, useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { Stamp } from './types';

/**
 * Shows a stamp, such as a logo, inside the captured area during a capture. Neither Android nor the browser
 * can add the stamp to the finished image.
 */
export function useShowStampDuringCapture() {
  const [stamp, setStamp] = useState<Stamp>();
  const onStampRendered = useRef<() => void>(undefined);

  async function withStamp<Result>(
    newStamp: Stamp | undefined,
    capture: () => Promise<Result>,
  ): Promise<Result> {
    if (!newStamp) return capture();
    const rendered = new Promise<void>((resolve) => {
      onStampRendered.current = resolve;
    });
    setStamp(newStamp);
    try {
      await rendered;
      return await capture();
    } finally {
      setStamp(undefined);
    }
  }

  const stampImage: ReactNode = stamp && (
    <Image
      source={stamp.image}
      style={[styles.stamp, { width: stamp.width, height: stamp.height }]}
      resizeMode="contain"
      // Show the stamp without fading in. Otherwise Android would capture the picture while the stamp is
      // still partly transparent.
      fadeDuration={0}
      // `onLoadEnd` is also called if the stamp fails to load. The capture then continues without the stamp.
      // Two frames give the stamp time to render.
      onLoadEnd={() => requestAnimationFrame(() => requestAnimationFrame(() => onStampRendered.current?.()))}
    />
  );
  return { stampImage, withStamp };
}

const styles = StyleSheet.create({ stamp: { position: 'absolute', top: 0, left: 0 } });

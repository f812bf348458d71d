import { type ReactNode, useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { Stamp } from './types';

/**
 * Neither side can draw one picture onto another, but a picture that stands in the area while it
 * is taken is on it.
 */
export function useStamp() {
  const [stamp, setStamp] = useState<Stamp>();
  const shown = useRef<() => void>(undefined);

  async function withStamp<Result>(given: Stamp | undefined, take: () => Promise<Result>): Promise<Result> {
    if (!given) return take();
    const drawn = new Promise<void>((resolve) => {
      shown.current = resolve;
    });
    setStamp(given);
    try {
      await drawn;
      return await take();
    } finally {
      setStamp(undefined);
    }
  }

  const picture: ReactNode = stamp && (
    <Image
      source={stamp.image}
      style={[styles.stamp, { width: stamp.width, height: stamp.height }]}
      resizeMode="contain"
      // Android would fade it in, and the area be taken meanwhile.
      fadeDuration={0}
      // Loaded or not, the area is taken; one more frame draws it.
      onLoadEnd={() => requestAnimationFrame(() => requestAnimationFrame(() => shown.current?.()))}
    />
  );
  return { picture, withStamp };
}

const styles = StyleSheet.create({ stamp: { position: 'absolute', top: 0, left: 0 } });

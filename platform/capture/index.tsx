import { requireOptionalNativeModule } from 'expo';
import { useImperativeHandle, useRef } from 'react';
import { findNodeHandle, View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { CaptureAreaProps } from './types';
import { useStamp } from './useStamp';

export type { CaptureAreaHandle, CaptureAreaProps, Stamp } from './types';

interface NativeCapture {
  /** Without it a picture holds the bare map: no marker, no pin, no stamp. */
  holdMaps(area: number | null, areHeld: boolean): Promise<void>;
}

const native = requireOptionalNativeModule<NativeCapture>('TarvikCapture');

export function CaptureArea({ ref, children, style }: CaptureAreaProps) {
  const area = useRef<View>(null);
  const { picture, withStamp } = useStamp();

  useImperativeHandle(ref, () => ({
    capture: ({ fileName, stamp } = {}) =>
      withStamp(stamp, async () => {
        const tag = findNodeHandle(area.current);
        try {
          await native?.holdMaps(tag, true);
          return await captureRef(area, {
            format: 'png',
            quality: 1,
            fileName: fileName?.replace(/\.png$/, ''),
          });
        } finally {
          await native?.holdMaps(tag, false);
        }
      }),
  }));

  return (
    <View ref={area} collapsable={false} style={style}>
      {children}
      {picture}
    </View>
  );
}

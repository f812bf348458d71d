import { requireOptionalNativeModule } from 'expo';
import { useImperativeHandle, useRef } from 'react';
import { findNodeHandle, View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { CaptureAreaProps } from './types';
import { useShowStampDuringCapture } from './useShowStampDuringCapture';

export type { CaptureAreaHandle } from './types';

interface NativeCapture {
  /**
   * Replaces the maps inside the view `area` with still images while `areHeld` is true. Needed during a
   * screenshot: otherwise the maps would cover their markers in the screenshot.
   */
  holdMaps(area: number | null, areHeld: boolean): Promise<void>;
}

const native = requireOptionalNativeModule<NativeCapture>('TarvikCapture');

export function CaptureArea({ ref, children, style }: CaptureAreaProps) {
  const area = useRef<View>(null);
  const { stampImage, withStamp } = useShowStampDuringCapture();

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
      {stampImage}
    </View>
  );
}

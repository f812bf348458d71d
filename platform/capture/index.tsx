import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { CaptureAreaProps } from './types';
import { useStamp } from './useStamp';

export type { CaptureAreaHandle, CaptureAreaProps, Stamp } from './types';

export function CaptureArea({ ref, children, style }: CaptureAreaProps) {
  const area = useRef<View>(null);
  const { picture, withStamp } = useStamp();

  useImperativeHandle(ref, () => ({
    capture: ({ fileName, stamp } = {}) =>
      withStamp(stamp, () =>
        captureRef(area, { format: 'png', quality: 1, fileName: fileName?.replace(/\.png$/, '') }),
      ),
  }));

  return (
    <View ref={area} collapsable={false} style={style}>
      {children}
      {picture}
    </View>
  );
}

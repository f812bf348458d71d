import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { addressOf, blobOf } from '@/platform/files/fileAddress';
import { drawnInFull } from '@/platform/map/drawnInFull';
import type { CaptureAreaProps } from './types';
import { useStamp } from './useStamp';

export type { CaptureAreaHandle, CaptureAreaProps, Stamp } from './types';

const LONGEST_WAIT = 5000;
// `ui-kit/root/page.web.ts` draws its texts so that a picture can show them.
const mark: object = { dataSet: { captured: '' } };

// A map that goes on moving is taken as it is.
const mapsDrawn = (area: Element) =>
  Promise.race([
    Promise.all([...drawnInFull].map(([map, isDrawn]) => area.contains(map) && isDrawn())),
    new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT)),
  ]);

export function CaptureArea({ ref, children, style }: CaptureAreaProps) {
  const area = useRef<View>(null);
  const { picture, withStamp } = useStamp();

  useImperativeHandle(ref, () => ({
    capture: ({ fileName = 'capture.png', stamp } = {}) =>
      withStamp(stamp, async () => {
        const { captureRef } = await import('react-native-view-shot');
        await mapsDrawn(area.current as unknown as Element);
        const image = await captureRef(area, { format: 'png', quality: 1, result: 'data-uri' });
        return addressOf(await blobOf(image), fileName);
      }),
  }));

  return (
    <View ref={area} style={style} {...mark}>
      {children}
      {picture}
    </View>
  );
}

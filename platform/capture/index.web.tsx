import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { createFileUrl, fetchBlob } from '@/platform/files/blobUrl';
import { renderWaitersByMap } from '@/platform/map/renderWaitersByMap';
import type { CaptureAreaProps } from './types';
import { useShowStampDuringCapture } from './useShowStampDuringCapture';

export type { CaptureAreaHandle } from './types';

const MAX_WAIT = 5000;
// Marks the view that is captured as an image. The CSS in `ui-kit/root/page.web.ts` uses this mark to keep
// Arabic words in one piece in Safari.
const capturedProps: object = { dataSet: { captured: '' } };

// Waits until all maps in the area are fully rendered, but not longer than `MAX_WAIT`: a map may keep moving.
const waitForMaps = (area: Element) =>
  Promise.race([
    Promise.all(
      [...renderWaitersByMap].map(([map, waitUntilRendered]) => area.contains(map) && waitUntilRendered()),
    ),
    new Promise((resolve) => setTimeout(resolve, MAX_WAIT)),
  ]);

export function CaptureArea({ ref, children, style }: CaptureAreaProps) {
  const area = useRef<View>(null);
  const { stampImage, withStamp } = useShowStampDuringCapture();

  useImperativeHandle(ref, () => ({
    capture: ({ fileName = 'capture.png', stamp } = {}) =>
      withStamp(stamp, async () => {
        const { captureRef } = await import('react-native-view-shot');
        await waitForMaps(area.current as unknown as Element);
        const image = await captureRef(area, { format: 'png', quality: 1, result: 'data-uri' });
        return createFileUrl(await fetchBlob(image), fileName);
      }),
  }));

  return (
    <View ref={area} style={style} {...capturedProps}>
      {children}
      {stampImage}
    </View>
  );
}

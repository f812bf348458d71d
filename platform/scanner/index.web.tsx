import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useCameraStream } from '@/platform/camera/useCameraStream';
import { fetchBlob } from '@/platform/files/blobUrl';
import type { CodeFrame, CodeScannerProps } from './types';

export type { ScannedCode } from './types';

// Loads the code detector on first use, because it is about 1 MB and few users need it.
const loadDetector = async () => (await import('./detector')).barcodeDetector;

const SCAN_INTERVAL = 250;

export async function readCodesFromImage(path: string): Promise<string[]> {
  const detector = await loadDetector();
  return (await detector.detect(await fetchBlob(path))).map(({ rawValue }) => rawValue);
}

// Converts the rectangle around a code from video coordinates to view coordinates. The video fills the view,
// and whatever doesn't fit is cropped evenly on opposite sides.
function toViewFrame(box: DOMRectReadOnly, video: HTMLVideoElement): CodeFrame {
  const scale = Math.max(video.clientWidth / video.videoWidth, video.clientHeight / video.videoHeight);
  return {
    x: box.x * scale - (video.videoWidth * scale - video.clientWidth) / 2,
    y: box.y * scale - (video.videoHeight * scale - video.clientHeight) / 2,
    width: box.width * scale,
    height: box.height * scale,
  };
}

export function CodeScanner({ active, onCodes, style }: CodeScannerProps) {
  const { video, stream } = useCameraStream(active);
  const reportCodes = useEffectEvent(onCodes);

  useEffect(() => {
    if (!stream) return;
    let isStopped = false;
    let timer: ReturnType<typeof setTimeout> | undefined;

    async function scan() {
      const detector = await loadDetector();
      const source = video.current;
      const codes = source && !isStopped ? await detector.detect(source).catch(() => []) : [];
      if (isStopped) return;
      if (source && codes.length) {
        reportCodes(
          codes.map(({ rawValue, boundingBox }) => ({
            text: rawValue,
            frame: toViewFrame(boundingBox, source),
          })),
        );
      }
      timer = setTimeout(scan, SCAN_INTERVAL);
    }
    scan();
    return () => {
      isStopped = true;
      clearTimeout(timer);
    };
  }, [stream, video]);

  return (
    <View style={style}>
      <video ref={video} muted playsInline style={{ width: '100%', height: '100%', objectFit: 'cover' }} />
    </View>
  );
}

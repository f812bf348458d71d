import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useCameraStream } from '@/platform/camera/useCameraStream';
import { blobOf } from '@/platform/files/fileAddress';
import type { CodeFrame, CodeScannerProps } from './types';

export type { CodeFrame, CodeScannerProps, ScannedCode } from './types';

// A megabyte, and needed by few.
const loadDetector = async () => (await import('./detector')).detector;

const BETWEEN_LOOKS = 250;

export async function readCodes(path: string): Promise<string[]> {
  const detector = await loadDetector();
  return (await detector.detect(await blobOf(path))).map(({ rawValue }) => rawValue);
}

// The video covers its view: what sticks out is cut off evenly on both sides.
function frameInView(box: DOMRectReadOnly, video: HTMLVideoElement): CodeFrame {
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
  const report = useRef(onCodes);
  report.current = onCodes;

  useEffect(() => {
    if (!stream) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;

    async function look() {
      const detector = await loadDetector();
      const source = video.current;
      const codes = source && !isOver ? await detector.detect(source).catch(() => []) : [];
      if (isOver) return;
      if (source && codes.length) {
        report.current(
          codes.map(({ rawValue, boundingBox }) => ({
            text: rawValue,
            frame: frameInView(boundingBox, source),
          })),
        );
      }
      timer = setTimeout(look, BETWEEN_LOOKS);
    }
    look();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [stream, video]);

  return (
    <View style={style}>
      <video ref={video} muted playsInline style={{ width: '100%', height: '100%', objectFit: 'cover' }} />
    </View>
  );
}

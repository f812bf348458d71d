import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VideoPlayerProps } from './types';

export function VideoPlayer({ uri, paused = false, hidden = false, onError, style }: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (hidden) video.current?.pause();
  }, [hidden]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of `hidden` must not start the video
  useEffect(() => {
    if (paused || hidden) video.current?.pause();
    // Browsers may block playback without a press. The user can then press the play button.
    else video.current?.play().catch(() => undefined);
  }, [paused, uri]);

  return (
    <View style={style}>
      {/* biome-ignore lint/a11y/useMediaCaption: videos from users have no captions. */}
      <video
        ref={video}
        src={uri}
        controls
        playsInline
        onError={onError}
        style={{ width: '100%', height: '100%', objectFit: 'cover' }}
      />
    </View>
  );
}

import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { VideoPlayerProps } from './types';

export function VideoPlayer({ uri, paused = false, hidden = false, onError, style }: VideoPlayerProps) {
  const player = useVideoPlayer(uri);
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError?.();
  });

  useEffect(() => {
    if (hidden) player.pause();
  }, [player, hidden]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a video that becomes visible again must stay paused.
  useEffect(() => {
    if (paused || hidden) player.pause();
    else player.play();
  }, [player, paused]);

  return <VideoView player={player} contentFit="cover" style={style} />;
}

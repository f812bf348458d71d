import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';
import type { VideoPlayerProps } from './types';

export type { VideoPlayerProps } from './types';

export function VideoPlayer({
  uri,
  paused = false,
  hidden = false,
  fit = 'cover',
  onError,
  onEnd,
  style,
}: VideoPlayerProps) {
  const player = useVideoPlayer(uri);
  const handlers = useRef({ onError, onEnd });
  handlers.current = { onError, onEnd };

  useEffect(() => {
    const subscriptions = [
      player.addListener('statusChange', ({ status }) => {
        if (status === 'error') handlers.current.onError?.();
      }),
      player.addListener('playToEnd', () => handlers.current.onEnd?.()),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player]);

  useEffect(() => {
    if (hidden) player.pause();
  }, [player, hidden]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a video that becomes visible again must stay paused.
  useEffect(() => {
    if (paused || hidden) player.pause();
    else player.play();
  }, [player, paused]);

  return <VideoView player={player} contentFit={fit} style={style} />;
}

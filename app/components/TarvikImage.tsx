import { useEffect, useState } from 'react';
import { Image, type ImageProps, type ImageURISource } from 'react-native';
import { appConfig } from '@/app/core/config';
import { onConnectionChange } from '@/platform/network';

export const priority = { low: 'low', normal: 'normal', high: 'high' } as const;

export interface RemoteImageSource extends ImageURISource {
  priority?: keyof typeof priority;
}

export interface TarvikImageProps extends Omit<ImageProps, 'source' | 'defaultSource'> {
  /** An asset of the app, or the address of a picture on the server. */
  source: number | RemoteImageSource;
}

/** The image service hands its pictures to the app's own "Referer" only. */
export function toImageSource(source: number | RemoteImageSource): number | RemoteImageSource {
  if (typeof source === 'number') return source;
  return {
    ...source,
    priority: source.priority ?? priority.high,
    headers: { Referer: appConfig.imageReferer },
  };
}

/** A picture that failed is asked for again once the device is back online. */
export function TarvikImage({ source, onError, ...props }: TarvikImageProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!hasFailed) return undefined;
    return onConnectionChange((isConnected) => {
      if (!isConnected) return;
      setHasFailed(false);
      setAttempt((last) => last + 1);
    });
  }, [hasFailed]);

  return (
    <Image
      key={attempt}
      {...props}
      source={toImageSource(source)}
      onError={(event) => {
        setHasFailed(true);
        onError?.(event);
      }}
    />
  );
}

import { useEffect, useState } from 'react';
import { Image, type ImageProps, type ImageURISource } from 'react-native';
import { appConfig } from '@/app/core/config';
import { onConnectionChange } from '@/platform/network';
import { useWindowScale } from '@/platform/window';

export const priority = { low: 'low', normal: 'normal', high: 'high' } as const;

export interface RemoteImageSource extends ImageURISource {
  priority?: keyof typeof priority;
}

export interface TarvikImageProps extends Omit<ImageProps, 'source' | 'defaultSource'> {
  /** An image file of the app, or the URL of an image on the server. */
  source: number | RemoteImageSource;
}

/**
 * Adds the `Referer` header to a remote image, because the server rejects image requests without it. Images
 * that are part of the app stay unchanged.
 */
export function addRefererHeader(source: number | RemoteImageSource): number | RemoteImageSource {
  if (typeof source === 'number') return source;
  return {
    ...source,
    priority: source.priority ?? priority.high,
    headers: { Referer: appConfig.imageReferer },
  };
}

/** Shows an image. If loading fails, tries again when the connection returns. */
export function TarvikImage({ source, onError, resizeMethod, ...props }: TarvikImageProps) {
  // After a phone is unfolded, the whole app is enlarged. An image that was resized to its old size would look
  // blurred.
  const isEnlarged = useWindowScale() > 1;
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

  const request = addRefererHeader(source);
  return (
    <Image
      key={attempt}
      {...props}
      source={request}
      // On Android, React Native ignores the headers in `source`. It reads them from this prop.
      {...(typeof request === 'object' && { headers: request.headers })}
      resizeMethod={isEnlarged ? 'auto' : resizeMethod}
      onError={(event) => {
        setHasFailed(true);
        onError?.(event);
      }}
    />
  );
}

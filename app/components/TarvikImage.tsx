import { Image, type ImageProps, type ImageURISource } from 'react-native';
import { appConfig } from '@/app/core/config';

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

export function TarvikImage({ source, ...props }: TarvikImageProps) {
  return <Image {...props} source={toImageSource(source)} />;
}

import type { NewListingState } from '@/app/state';

/** Photos and video as a listing holds them: by the names of the stored files. */
export function postedMedia({ imgs, videos }: Pick<NewListingState, 'imgs' | 'videos'>) {
  const video = videos[0]?.name;
  return {
    imgs: imgs.flatMap(({ name }) => name ?? []),
    videos: video ? [{ video, thumbnail: `${video}.jpg` }] : [],
  };
}

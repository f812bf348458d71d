import type { NewListingState } from '@/app/state';

type Media = Pick<NewListingState, 'imgs' | 'imgs_desc' | 'videos'>;

export const isUploadingMedia = ({ imgs, videos }: Pick<Media, 'imgs' | 'videos'>) =>
  [...imgs, ...videos].some(({ isUploading }) => isUploading);

/** Converts the draft's photos and video into the server's format, which uses the names of uploaded files. */
export function getUploadedMedia({ imgs, imgs_desc, videos }: Media) {
  const stored = imgs.flatMap(({ name }, order) => (name ? { name, caption: imgs_desc[order] } : []));
  const { name: video, thumbnail } = videos[0] ?? {};
  return {
    imgs: stored.map(({ name }) => name),
    imgs_desc: stored.map(({ caption }) => caption ?? null),
    videos: video ? [{ video, thumbnail: thumbnail ?? `${video}.jpg` }] : [],
  };
}

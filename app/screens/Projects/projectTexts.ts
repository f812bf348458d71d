import { appConfig } from '@/app/core/config';
import { getReadablePrice } from '@/app/domain';
import { strings } from '@/app/texts';

type Text = string | null | undefined;
interface ProjectTexts {
  title?: Text;
  title_en?: Text;
  description?: Text;
  description_en?: Text;
}

export const getProjectTitle = ({ title, title_en }: ProjectTexts) =>
  (appConfig.lang === 'ar' ? title : title_en) ?? '';

export const getProjectDescription = ({ description, description_en }: ProjectTexts) =>
  (appConfig.lang === 'en' ? description_en : description) ?? '';

export const formatStartingPrice = ({ starting_price: price }: { starting_price?: number | null }) =>
  price ? strings('starting_from', { price: getReadablePrice(price) }) : '';

/**
 * Returns the URL of a project's icon, thumbnail, or document, and of the pictures of older projects. The
 * pictures of newer projects are stored together with those of listings.
 */
export const getProjectFileUrl = (name: string) => `${appConfig.s3Url}/projects/${name}`;
export const getProjectPictureUrl = (name: string) => `${appConfig.s3Images}/${name}`;

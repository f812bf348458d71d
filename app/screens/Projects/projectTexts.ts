import { appConfig } from '@/app/core/config';
import { getReadablePrice } from '@/app/domain';
import { strings } from '@/app/texts';

type Text = string | null | undefined;
interface Told {
  title?: Text;
  title_en?: Text;
  description?: Text;
  description_en?: Text;
}

export const titleOf = ({ title, title_en }: Told) => (appConfig.lang === 'ar' ? title : title_en) ?? '';

export const descriptionOf = ({ description, description_en }: Told) =>
  (appConfig.lang === 'en' ? description_en : description) ?? '';

export const startingPriceOf = ({ starting_price: price }: { starting_price?: number | null }) =>
  price ? strings('starting_from', { price: getReadablePrice(price) }) : '';

/** Icons, thumbnails and documents of projects; their pictures lie with those of listings. */
export const projectFileUrl = (name: string) => `${appConfig.s3Url}/projects/${name}`;
export const projectPictureUrl = (name: string) => `${appConfig.s3Images}/${name}`;

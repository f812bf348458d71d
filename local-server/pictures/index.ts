/*
 * Turns a picture name and a size into a generated WebP picture and keeps it in memory. The name
 * is split into a kind and a seed, the matching drawing function returns SVG text or image bytes,
 * and sharp scales and encodes them. While a result is cached, requests for the same name and size
 * share one promise.
 */
import sharp from 'sharp';
import { drawOfficeLogo, drawPortrait, drawProjectLogo } from './people';
import { drawFloorPlan, isStoreyName } from './plan';
import { drawScene, isSceneName } from './scenes';

export interface Picture {
  type: string;
  bytes: Buffer;
}
/** Size in pixels. If the width or height is 0, the picture keeps its aspect ratio. */
export type PictureSize = 'original' | { width: number; height: number };

/**
 * Takes up to four digits per side. "800x0" gives a width of 800 and a height that follows from
 * the aspect ratio.
 */
export function parsePictureSize(text: string): PictureSize | undefined {
  if (text === 'original') return text;
  const size = /^(\d{1,4})x(\d{1,4})$/.exec(text);
  return size ? { width: Number(size[1]), height: Number(size[2]) } : undefined;
}

/** Converts a picture to WebP in the given size. Never enlarges pictures. */
export async function resizeToWebp(bytes: Buffer, size: PictureSize): Promise<Picture> {
  // Applies the EXIF orientation, so that width and height refer to the upright picture.
  const image = sharp(bytes).rotate();
  if (size !== 'original') {
    const { width, height } = size;
    image.resize({
      width: width || undefined,
      height: height || undefined,
      fit: 'cover',
      withoutEnlargement: true,
    });
  }
  return { type: 'image/webp', bytes: await image.webp({ quality: 78 }).toBuffer() };
}

function drawPicture(name: string): string | Promise<Buffer | undefined> | undefined {
  const parts = /^([a-z]+)-(\d+)\.(jpg|png|webp)$/.exec(name);
  const [, scene = '', seed] = parts ?? [];
  if (isSceneName(scene)) return drawScene(scene, Number(seed));
  if (isStoreyName(scene)) return drawFloorPlan(scene, Number(seed));
  if (scene === 'person') return drawPortrait(Number(seed));
  if (scene === 'office') return drawOfficeLogo(Number(seed));
  // This name has no number and so fails the pattern above, which is why it is compared whole.
  if (name === 'tarvik.jpg') return drawOfficeLogo(0);
  if (scene === 'emblem') return drawProjectLogo(Number(seed));
  return undefined;
}

const MAX_CACHED_PICTURES = 1500;
const cachedPictures = new Map<string, Promise<Picture>>();

/** Returns a generated sample picture, e.g. "villa-12.jpg". Caches recent pictures. */
export async function getPicture(name: string, size: PictureSize): Promise<Picture | undefined> {
  const key = size === 'original' ? name : `${name}/${size.width}x${size.height}`;
  const cached = cachedPictures.get(key);
  if (cached) return cached;
  const drawn = drawPicture(name);
  if (!drawn) return undefined;
  const picture = Promise.resolve(drawn).then((bytes) => resizeToWebp(Buffer.from(bytes ?? ''), size));
  // Stored before it settles, so a second request during rendering doesn't draw again.
  cachedPictures.set(key, picture);
  // A Map keeps insertion order, so the 1501st entry pushes out the one added first, even if that
  // was read recently.
  if (cachedPictures.size > MAX_CACHED_PICTURES)
    cachedPictures.delete(cachedPictures.keys().next().value ?? '');
  return picture;
}

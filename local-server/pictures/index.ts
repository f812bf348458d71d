import sharp from 'sharp';
import { drawEmblem, drawLogo, drawPerson } from './people';
import { drawPlan, isStorey } from './plan';
import { drawScene, isScene } from './scenes';

export interface Picture {
  type: string;
  bytes: Buffer;
}
/** "original", or width and height in pixels; 0 leaves that side free. */
export type Variant = 'original' | { width: number; height: number };

export function readVariant(text: string): Variant | undefined {
  if (text === 'original') return text;
  const size = /^(\d{1,4})x(\d{1,4})$/.exec(text);
  return size ? { width: Number(size[1]), height: Number(size[2]) } : undefined;
}

/** A WebP of the wanted size; a smaller picture is not blown up. */
export async function resize(bytes: Buffer, variant: Variant): Promise<Picture> {
  const image = sharp(bytes).rotate();
  if (variant !== 'original') {
    const { width, height } = variant;
    image.resize({
      width: width || undefined,
      height: height || undefined,
      fit: 'cover',
      withoutEnlargement: true,
    });
  }
  return { type: 'image/webp', bytes: await image.webp({ quality: 78 }).toBuffer() };
}

function draw(name: string): string | Promise<Buffer | undefined> | undefined {
  const parts = /^([a-z]+)-(\d+)\.(jpg|png|webp)$/.exec(name);
  const [, scene = '', seed] = parts ?? [];
  if (isScene(scene)) return drawScene(scene, Number(seed));
  if (isStorey(scene)) return drawPlan(scene, Number(seed));
  if (scene === 'person') return drawPerson(Number(seed));
  if (scene === 'office') return drawLogo(Number(seed));
  if (name === 'tarvik.jpg') return drawLogo(0);
  if (scene === 'emblem') return drawEmblem(Number(seed));
  return undefined;
}

const KEPT = 1500;
const made = new Map<string, Promise<Picture>>();

/** The sample pictures, "villa-12.jpg" for one: drawn once, then remembered. */
export async function getPicture(name: string, variant: Variant): Promise<Picture | undefined> {
  const key = variant === 'original' ? name : `${name}/${variant.width}x${variant.height}`;
  const found = made.get(key);
  if (found) return found;
  const drawn = draw(name);
  if (!drawn) return undefined;
  const picture = Promise.resolve(drawn).then((bytes) => resize(Buffer.from(bytes ?? ''), variant));
  made.set(key, picture);
  if (made.size > KEPT) made.delete(made.keys().next().value ?? '');
  return picture;
}

import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendFile, sendJson } from './http/answer';
import { createPdf } from './pdf';
import { getPicture, type Picture, readVariant, resize, type Variant } from './pictures';
import { drawNobody, drawRegion } from './pictures/people';
import { drawQr } from './pictures/qr';
import { sitePage } from './site';
import type { StoredFile } from './uploads';
import type { World } from './world';

const sized = new WeakMap<StoredFile, Map<string, Promise<Picture>>>();

function resizeUpload(file: StoredFile, variant: Variant) {
  const variants = sized.get(file) ?? new Map<string, Promise<Picture>>();
  sized.set(file, variants);
  const key = JSON.stringify(variant);
  const picture = variants.get(key) ?? resize(file.bytes, variant);
  variants.set(key, picture);
  return picture;
}

// Addresses spell one folder differently from the uploads.
const folderOf = (name: string) => (name === 'verification-files' ? 'verification_files' : name);

async function image(world: World, path: string) {
  const [, size = 'original', folder = 'props', name = ''] = /^webp\/([^/]+)\/([^/]+)\/(.+)$/.exec(path) ?? [
    undefined,
    undefined,
    undefined,
    path.replace(/^props\//, ''),
  ];
  const variant = readVariant(size);
  if (!variant) return undefined;
  const upload = world.files.get(`${folderOf(folder)}/${name}`);
  return upload ? resizeUpload(upload, variant) : getPicture(name, variant);
}

async function stored(world: World, path: string, origin: string): Promise<StoredFile | undefined> {
  const [folder = '', name = ''] = path.split(/\/(.*)/s);
  const upload = world.files.get(`${folderOf(folder)}/${name}`);
  if (upload) return upload;
  if (folder === 'qr') return drawQr(`${origin}/site/listing/${name.replace(/\D/g, '')}`);
  if (name.endsWith('.pdf')) return createPdf(name);
  return getPicture(name, folder === 'users' ? { width: 400, height: 400 } : 'original');
}

const toPng = async (svg: string) => {
  const { default: sharp } = await import('sharp');
  return { type: 'image/png', bytes: await sharp(Buffer.from(svg)).png().toBuffer() };
};

async function asset(path: string): Promise<StoredFile | undefined> {
  if (path === 'beta/images/user.png') return toPng(drawNobody());
  const region = /^icons\/regions\/(\d+)\.png$/.exec(path);
  if (region) return toPng(drawRegion(Number(region[1])));
  if (path.endsWith('.pdf')) return createPdf(path);
  const [name = ''] = path.split('/').slice(-1);
  return getPicture(name, 'original');
}

export async function serveFiles(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
) {
  const [, area = '', rest = ''] = path.split(/^\/([^/]+)\//);
  const origin = `http://${request.headers.host}`;
  const find = { images: image, s3: stored, files: (_: World, file: string) => asset(file) }[area];
  if (area === 'site') {
    response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' });
    response.end(sitePage(rest));
    return;
  }
  const file = await find?.(world, rest, origin);
  if (file) sendFile(request, response, file);
  else sendJson(response, { errors: [{ message: `No ${path}` }] }, 404);
}

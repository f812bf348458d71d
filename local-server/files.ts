import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { agreementDocument } from './answers/agreements/document';
import { invoicePage } from './answers/payments/invoice';
import { brochureOf } from './brochure';
import { createVoice } from './chat/voice';
import { financingPage } from './financingPage';
import { guideOf } from './guides';
import { sendFile, sendJson } from './http/answer';
import { identityPage } from './identityPage';
import { cities } from './market/places';
import { createPdf } from './pdf';
import { getPicture, type Picture, readVariant, resize, type Variant } from './pictures';
import { drawIcon } from './pictures/icons';
import { drawBadge, drawNobody, drawRegion } from './pictures/people';
import { drawQr } from './pictures/qr';
import type { StoredFile } from './records';
import { sitePage, viewerPage } from './site';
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

// Addresses spell some folders differently from the uploads.
const folderOf = (name: string) => (name === 'verification-files' ? 'verification_files' : name);
const pathOf = (address: string) => address.replace(/^crm\/updates\//, 'crm_updates/');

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

// Listings name their video without its ending.
const filmOf = (name: string) => `videos/${name}.mp4`;

async function stored(world: World, path: string, origin: string): Promise<StoredFile | undefined> {
  const [folder = '', name = ''] = pathOf(path).split(/\/(.*)/s);
  const upload = world.files.get(`${folderOf(folder)}/${name}`);
  if (upload) return upload;
  if (folder === 'qr') return drawQr(`${origin}/site/ad/${name.replace(/\D/g, '')}`);
  if (name.endsWith('.pdf')) {
    return (await (agreementDocument(world, name) ?? brochureOf(name))) ?? createPdf(name);
  }
  if (folder === 'chats' && name.endsWith('.mp4')) return createVoice();
  // Nobody cuts a still out of an uploaded video here.
  const isStill = folder === 'thumbnails' && world.files.has(filmOf(name.replace(/\.jpg$/, '')));
  if (isStill) return getPicture('living-1.jpg', 'original');
  return getPicture(name, folder === 'users' ? { width: 400, height: 400 } : 'original');
}

// The one sample video; a browser has recorded it from the sample pictures.
const tour = readFileSync(join(__dirname, 'pictures/tour.webm'));

function video(world: World, name: string): StoredFile | undefined {
  return (
    world.files.get(filmOf(name)) ?? (name === 'tour.webm' ? { type: 'video/webm', bytes: tour } : undefined)
  );
}

const toPng = async (svg: string) => {
  const { default: sharp } = await import('sharp');
  return { type: 'image/png', bytes: await sharp(Buffer.from(svg)).png().toBuffer() };
};

const bankCities = cities.map(({ id, ar, en }) => ({ id, city_ar: ar, city_en: en }));

async function asset(path: string): Promise<StoredFile | undefined> {
  if (path === 'files/ALINMA_CITIES.json') {
    return { type: 'application/json', bytes: Buffer.from(JSON.stringify(bankCities)) };
  }
  if (path === 'beta/images/user.png') return toPng(drawNobody());
  const region = /^icons\/regions\/(\d+)\.png$/.exec(path);
  if (region) return toPng(drawRegion(Number(region[1])));
  const [, iconName = '', iconType] = /^icons\/projects\/([a-z]+)\.(svg|png)$/.exec(path) ?? [];
  const icon = drawIcon(iconName);
  if (icon) return iconType === 'png' ? toPng(icon) : { type: 'image/svg+xml', bytes: Buffer.from(icon) };
  const badge = drawBadge(/^icons\/([a-z0-9-]+)\.png$/.exec(path)?.[1] ?? '');
  if (badge) return toPng(badge);
  if (path.endsWith('.pdf')) return (await guideOf(path)) ?? createPdf(path);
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
  const fixed = (_: World, file: string) => asset(file);
  const find = { images: image, s3: stored, files: fixed, site: fixed, videos: video }[area];
  if (area === 'site' && !rest.endsWith('.pdf')) {
    response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' });
    const { searchParams } = new URL(request.url ?? '/', origin);
    const pages: Record<string, () => string | undefined> = {
      invoice: () => invoicePage(world, searchParams),
      'viewerng/viewer': () => viewerPage(searchParams.get('url') ?? '', origin),
    };
    response.end(
      (pages[rest] ?? (() => identityPage(world, rest) ?? financingPage(world, rest)))() ?? sitePage(rest),
    );
    return;
  }
  const file = await find?.(world, rest, origin);
  if (file) sendFile(request, response, file);
  else sendJson(response, { errors: [{ message: `No ${path}` }] }, 404);
}

/*
 * Serves pictures, documents, videos and web pages, chosen by the first segment of the path.
 * `serveFiles` splits off that segment, then either renders HTML for `site` or calls the finder
 * for the area. The finders for images, stored files and videos look among the world's uploads
 * before they fall back to sample or generated content, while static files don't use the world. A
 * finder that returns nothing leads to a 404.
 */
import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { createProjectBrochure } from './brochure';
import { createSampleVoiceMessage } from './chat/sampleVoiceMessage';
import { renderFinancingPage } from './financingPage';
import { createGuidePdf } from './guides';
import { sendFile, sendJson } from './http/body';
import { renderIdentityPage } from './identityPage';
import { cities } from './market/places';
import { createTitlePdf } from './pdf';
import { getPicture, type Picture, type PictureSize, parsePictureSize, resizeToWebp } from './pictures';
import { drawIcon } from './pictures/icons';
import { drawAvatarPlaceholder, drawRegionIcon, drawUserBadge } from './pictures/people';
import { drawQrCode } from './pictures/qr';
import type { StoredFile } from './records';
import { createAgreementPdf } from './resolvers/agreements/document';
import { renderInvoice } from './resolvers/payments/invoice';
import { renderDocumentViewer, renderWebsitePlaceholder } from './site';
import type { World } from './world';

/**
 * Holds promises instead of finished pictures, so simultaneous requests for one size share a
 * single conversion. The weak keys let the cached sizes go once the upload itself is no longer
 * referenced.
 */
const resizedUploads = new WeakMap<StoredFile, Map<string, Promise<Picture>>>();

function resizeUpload(file: StoredFile, variant: PictureSize) {
  const variants = resizedUploads.get(file) ?? new Map<string, Promise<Picture>>();
  resizedUploads.set(file, variants);
  // Sizes can be objects, and equal objects are different map keys, so their JSON is used.
  const key = JSON.stringify(variant);
  const picture = variants.get(key) ?? resizeToWebp(file.bytes, variant);
  variants.set(key, picture);
  return picture;
}

// Some folder names in file URLs differ from those used for uploads.
const toStorageFolder = (name: string) => (name === 'verification-files' ? 'verification_files' : name);
/**
 * `findStoredFile` takes just the first segment as the folder, so this two-part folder has to
 * become one: `crm/updates/a.jpg` turns into `crm_updates/a.jpg`.
 */
const toStoragePath = (address: string) => address.replace(/^crm\/updates\//, 'crm_updates/');

async function findImage(world: World, path: string) {
  // `webp/<size>/<folder>/<name>` is taken apart by the pattern. For other paths the undefined
  // entries let the defaults apply: `props/a.jpg` means the original size of `a.jpg` in `props`.
  const [, size = 'original', folder = 'props', name = ''] = /^webp\/([^/]+)\/([^/]+)\/(.+)$/.exec(path) ?? [
    undefined,
    undefined,
    undefined,
    path.replace(/^props\//, ''),
  ];
  const variant = parsePictureSize(size);
  if (!variant) return undefined;
  const upload = world.files.get(`${toStorageFolder(folder)}/${name}`);
  return upload ? resizeUpload(upload, variant) : getPicture(name, variant);
}

// Listings store a video's name without its extension.
const getVideoPath = (name: string) => `videos/${name}.mp4`;

async function findStoredFile(world: World, path: string, origin: string): Promise<StoredFile | undefined> {
  // The captured group keeps the rest of the path whole: `chats/a/b.mp4` gives `chats` and
  // `a/b.mp4`.
  const [folder = '', name = ''] = toStoragePath(path).split(/\/(.*)/s);
  const upload = world.files.get(`${toStorageFolder(folder)}/${name}`);
  if (upload) return upload;
  // Keeps just the digits of the name as the listing number, so `123.png` encodes the address of
  // listing 123.
  if (folder === 'qr') return drawQrCode(`${origin}/site/ad/${name.replace(/\D/g, '')}`);
  if (name.endsWith('.pdf')) {
    // Tries an agreement, then a project brochure; a PDF made from the name covers the rest.
    return (await (createAgreementPdf(world, name) ?? createProjectBrochure(name))) ?? createTitlePdf(name);
  }
  // Applies just when no upload matched above, as for a `sample.mp4` in the sample conversations
  // that nobody has uploaded.
  if (folder === 'chats' && name.endsWith('.mp4')) return createSampleVoiceMessage();
  // Uploaded videos get a sample photo as their thumbnail.
  const isVideoThumbnail =
    folder === 'thumbnails' && world.files.has(getVideoPath(name.replace(/\.jpg$/, '')));
  if (isVideoThumbnail) return getPicture('living-1.jpg', 'original');
  return getPicture(name, folder === 'users' ? { width: 400, height: 400 } : 'original');
}

// The only sample video, recorded in a browser from the sample pictures.
const sampleVideo = readFileSync(join(__dirname, 'pictures/tour.webm'));

function findVideo(world: World, name: string): StoredFile | undefined {
  return (
    world.files.get(getVideoPath(name)) ??
    (name === 'tour.webm' ? { type: 'video/webm', bytes: sampleVideo } : undefined)
  );
}

const toPng = async (svg: string) => {
  const { default: sharp } = await import('sharp');
  return { type: 'image/png', bytes: await sharp(Buffer.from(svg)).png().toBuffer() };
};

const bankCities = cities.map(({ id, ar, en }) => ({ id, city_ar: ar, city_en: en }));

/**
 * Goes from exact paths to general ones. The last step ignores folders and looks for a sample
 * picture by file name alone.
 */
async function findAsset(path: string): Promise<StoredFile | undefined> {
  if (path === 'files/ALINMA_CITIES.json') {
    return { type: 'application/json', bytes: Buffer.from(JSON.stringify(bankCities)) };
  }
  if (path === 'beta/images/user.png') return toPng(drawAvatarPlaceholder());
  const region = /^icons\/regions\/(\d+)\.png$/.exec(path);
  if (region) return toPng(drawRegionIcon(Number(region[1])));
  const [, iconName = '', iconType] = /^icons\/projects\/([a-z]+)\.(svg|png)$/.exec(path) ?? [];
  const icon = drawIcon(iconName);
  if (icon) return iconType === 'png' ? toPng(icon) : { type: 'image/svg+xml', bytes: Buffer.from(icon) };
  const badge = drawUserBadge(/^icons\/([a-z0-9-]+)\.png$/.exec(path)?.[1] ?? '');
  if (badge) return toPng(badge);
  if (path.endsWith('.pdf')) return (await createGuidePdf(path)) ?? createTitlePdf(path);
  const [name = ''] = path.split('/').slice(-1);
  return getPicture(name, 'original');
}

export async function serveFiles(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
) {
  // The captured segment lands in the split result: `/s3/chats/a.mp4` gives `s3` and
  // `chats/a.mp4`. A path without a second slash leaves `area` empty, finds no finder and ends in
  // the 404.
  const [, area = '', filePath = ''] = path.split(/^\/([^/]+)\//);
  const origin = `http://${request.headers.host}`;
  const findStaticFile = (_: World, file: string) => findAsset(file);
  const findFile = {
    images: findImage,
    s3: findStoredFile,
    files: findStaticFile,
    site: findStaticFile,
    videos: findVideo,
  }[area];
  // PDFs under `site` skip the HTML pages and go through `findAsset` like other static files.
  if (area === 'site' && !filePath.endsWith('.pdf')) {
    response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' });
    const { searchParams } = new URL(request.url ?? '/', origin);
    // These are functions so that just the requested page is rendered.
    const pages: Record<string, () => string | undefined> = {
      invoice: () => renderInvoice(world, searchParams),
      'viewerng/viewer': () => renderDocumentViewer(searchParams.get('url') ?? '', origin),
    };
    // An unlisted path is tried as an identity page, then as a financing page. If the chosen
    // renderer returns nothing, the placeholder is sent, still with status 200.
    response.end(
      (
        pages[filePath] ?? (() => renderIdentityPage(world, filePath) ?? renderFinancingPage(world, filePath))
      )() ?? renderWebsitePlaceholder(filePath),
    );
    return;
  }
  const file = await findFile?.(world, filePath, origin);
  if (file) sendFile(request, response, file);
  else sendJson(response, { errors: [{ message: `No ${path}` }] }, 404);
}

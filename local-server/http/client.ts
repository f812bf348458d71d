import { existsSync, readFileSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};
const compressible = /text|json|javascript|svg|ttf|wasm/;
const hashed = /[.-][0-9a-f]{20,}\./;

/** Tells the browser build that this server plays the outside world. */
export const markPage = (html: string) =>
  html.replace('<head>', '<head><meta name="local-server" content="">');

interface Page {
  changed: number;
  type: string;
  plain: Buffer;
  gzip?: Buffer;
  br?: Buffer;
}

/** Serves the built client; each file that the build has not compressed is compressed once. */
export function serveFolder(folder: string) {
  const pages = new Map<string, Page>();

  function load(path: string): Page | undefined {
    const full = normalize(join(folder, path));
    if (!full.startsWith(folder + sep) || !existsSync(full) || !statSync(full).isFile()) return undefined;
    const changed = statSync(full).mtimeMs;
    const found = pages.get(full);
    if (found?.changed === changed) return found;
    const type = types[extname(full)] ?? 'application/octet-stream';
    const bytes = readFileSync(full);
    const plain = full.endsWith('.html') ? Buffer.from(markPage(bytes.toString('utf8'))) : bytes;
    const page: Page = { changed, type, plain };
    if (existsSync(`${full}.br`)) page.br = readFileSync(`${full}.br`);
    pages.set(full, page);
    return page;
  }

  function encode(page: Page, accepted: string) {
    if (!compressible.test(page.type) || page.plain.length < 1000) return { bytes: page.plain };
    if (accepted.includes('br')) {
      page.br ??= brotliCompressSync(page.plain, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } });
      return { bytes: page.br, encoding: 'br' };
    }
    if (accepted.includes('gzip')) {
      page.gzip ??= gzipSync(page.plain);
      return { bytes: page.gzip, encoding: 'gzip' };
    }
    return { bytes: page.plain };
  }

  return (request: IncomingMessage, response: ServerResponse, path: string) => {
    // Every address without a file of its own is a place inside the client.
    const page = load(path) ?? (extname(path) ? undefined : load('index.html'));
    if (!page) {
      response.writeHead(404, { 'content-type': 'text/plain; charset=utf-8' });
      response.end(existsSync(folder) ? 'Not found' : 'The client has not been built yet: npm start');
      return;
    }
    const { bytes, encoding } = encode(page, String(request.headers['accept-encoding'] ?? ''));
    response.writeHead(200, {
      'content-type': page.type,
      'content-length': bytes.length,
      'cache-control': hashed.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      vary: 'accept-encoding',
      ...(encoding && { 'content-encoding': encoding }),
    });
    response.end(request.method === 'HEAD' ? undefined : bytes);
  };
}

import { existsSync, readFileSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';

const contentTypes: Record<string, string> = {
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
const hasHash = /[.-][0-9a-f]{20,}\./;

/** Adds the meta tag by which the web client detects the local server. */
export const addLocalServerTag = (html: string) =>
  html.replace('<head>', '<head><meta name="local-server" content="">');

interface CachedFile {
  modifiedTime: number;
  type: string;
  uncompressed: Buffer;
  gzip?: Buffer;
  br?: Buffer;
}

/** Serves the built client. Files that the build hasn't compressed are compressed on first request. */
export function serveFolder(folder: string) {
  const cachedFiles = new Map<string, CachedFile>();

  function load(path: string): CachedFile | undefined {
    const fullPath = normalize(join(folder, path));
    if (!fullPath.startsWith(folder + sep) || !existsSync(fullPath) || !statSync(fullPath).isFile())
      return undefined;
    const modifiedTime = statSync(fullPath).mtimeMs;
    const cached = cachedFiles.get(fullPath);
    if (cached?.modifiedTime === modifiedTime) return cached;
    const type = contentTypes[extname(fullPath)] ?? 'application/octet-stream';
    const bytes = readFileSync(fullPath);
    const uncompressed = fullPath.endsWith('.html')
      ? Buffer.from(addLocalServerTag(bytes.toString('utf8')))
      : bytes;
    const file: CachedFile = { modifiedTime, type, uncompressed };
    if (existsSync(`${fullPath}.br`)) file.br = readFileSync(`${fullPath}.br`);
    cachedFiles.set(fullPath, file);
    return file;
  }

  function encode(file: CachedFile, accepted: string) {
    if (!compressible.test(file.type) || file.uncompressed.length < 1000) return { bytes: file.uncompressed };
    if (accepted.includes('br')) {
      file.br ??= brotliCompressSync(file.uncompressed, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } });
      return { bytes: file.br, encoding: 'br' };
    }
    if (accepted.includes('gzip')) {
      file.gzip ??= gzipSync(file.uncompressed);
      return { bytes: file.gzip, encoding: 'gzip' };
    }
    return { bytes: file.uncompressed };
  }

  return (request: IncomingMessage, response: ServerResponse, path: string) => {
    // URLs that match no file are routes of the client, which start from `index.html`.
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
      'cache-control': hasHash.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      vary: 'accept-encoding',
      ...(encoding && { 'content-encoding': encoding }),
    });
    response.end(request.method === 'HEAD' ? undefined : bytes);
  };
}

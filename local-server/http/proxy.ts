import { type IncomingMessage, type ServerResponse, request as sendRequest } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { addLocalServerTag } from './serveFolder';

// The UI kit's gallery has its own entry file.
const GALLERY = '/gallery';
const toGallery = (html: string) => html.replace('/app/index.ts.bundle', '/ui-kit/gallery/index.ts.bundle');

/** Forwards requests to the Metro development server. */
export function createDevServerProxy(address: string) {
  const target = new URL(address);
  const port = Number(target.port || 80);
  const getForwardedHeaders = ({ headers }: IncomingMessage) => ({
    ...headers,
    host: target.host,
    ...(headers.origin && { origin: target.origin }),
  });

  function handle(request: IncomingMessage, response: ServerResponse) {
    const isPage = String(request.headers.accept ?? '').includes('text/html');
    const headers = { ...getForwardedHeaders(request), ...(isPage && { 'accept-encoding': 'identity' }) };
    const isGallery = request.url === GALLERY;
    const { method } = request;
    const path = isGallery ? '/' : request.url;
    const upstream = sendRequest({ host: target.hostname, port, method, path, headers }, (proxyResponse) => {
      const status = proxyResponse.statusCode ?? 502;
      if (!String(proxyResponse.headers['content-type']).includes('text/html')) {
        response.writeHead(status, proxyResponse.headers);
        proxyResponse.pipe(response);
        return;
      }
      const chunks: Buffer[] = [];
      proxyResponse.on('data', (chunk) => chunks.push(chunk));
      proxyResponse.on('end', () => {
        const { 'content-length': _, 'transfer-encoding': __, ...rest } = proxyResponse.headers;
        response.writeHead(status, rest);
        const page = addLocalServerTag(Buffer.concat(chunks).toString('utf8'));
        response.end(isGallery ? toGallery(page) : page);
      });
    });
    upstream.on('error', () => {
      if (!response.headersSent) response.writeHead(502, { 'content-type': 'text/plain' });
      response.end(`No development server answers at ${address}`);
    });
    request.pipe(upstream);
  }

  function upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
    const upstream = connect(port, target.hostname, () => {
      const lines = Object.entries(getForwardedHeaders(request)).map(([name, value]) => `${name}: ${value}`);
      upstream.write(`GET ${request.url} HTTP/1.1\r\n${lines.join('\r\n')}\r\n\r\n`);
      upstream.write(head);
      socket.pipe(upstream).pipe(socket);
    });
    upstream.on('error', () => socket.destroy());
    socket.on('error', () => upstream.destroy());
  }

  return { handle, upgrade };
}

import { request as ask, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { markPage } from './client';

// The UI kit's gallery is an entry of its own beside the app.
const GALLERY = '/gallery';
const toGallery = (html: string) => html.replace('/app/index.ts.bundle', '/ui-kit/gallery/index.ts.bundle');

/** Hands everything on to a development server that builds the client as it changes. */
export function proxyTo(address: string) {
  const target = new URL(address);
  const port = Number(target.port || 80);
  const headersFor = ({ headers }: IncomingMessage) => ({
    ...headers,
    host: target.host,
    ...(headers.origin && { origin: target.origin }),
  });

  function handle(request: IncomingMessage, response: ServerResponse) {
    const isPage = String(request.headers.accept ?? '').includes('text/html');
    const headers = { ...headersFor(request), ...(isPage && { 'accept-encoding': 'identity' }) };
    const isGallery = request.url === GALLERY;
    const { method } = request;
    const path = isGallery ? '/' : request.url;
    const onward = ask({ host: target.hostname, port, method, path, headers }, (answer) => {
      const status = answer.statusCode ?? 502;
      if (!String(answer.headers['content-type']).includes('text/html')) {
        response.writeHead(status, answer.headers);
        answer.pipe(response);
        return;
      }
      const chunks: Buffer[] = [];
      answer.on('data', (chunk) => chunks.push(chunk));
      answer.on('end', () => {
        const { 'content-length': _, 'transfer-encoding': __, ...rest } = answer.headers;
        response.writeHead(status, rest);
        const page = markPage(Buffer.concat(chunks).toString('utf8'));
        response.end(isGallery ? toGallery(page) : page);
      });
    });
    onward.on('error', () => {
      if (!response.headersSent) response.writeHead(502, { 'content-type': 'text/plain' });
      response.end(`No development server answers at ${address}`);
    });
    request.pipe(onward);
  }

  function upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
    const onward = connect(port, target.hostname, () => {
      const lines = Object.entries(headersFor(request)).map(([name, value]) => `${name}: ${value}`);
      onward.write(`GET ${request.url} HTTP/1.1\r\n${lines.join('\r\n')}\r\n\r\n`);
      onward.write(head);
      socket.pipe(onward).pipe(socket);
    });
    onward.on('error', () => socket.destroy());
    socket.on('error', () => onward.destroy());
  }

  return { handle, upgrade };
}

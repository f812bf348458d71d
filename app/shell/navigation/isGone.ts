import { withTimeout } from '@/app/core/withTimeout';

/**
 * Whether a file of this client could not be loaded because a newer client has taken its place in the
 * browser's host. That answers with "not found" or with the client's first page, and with nothing at all
 * when the line is broken.
 */
export async function isGone({ message, request }: { message?: string; request?: string }) {
  // The bundler's error where that page has come in place of the file; a missing file names its request.
  if (!request) return Boolean(message?.startsWith('Requiring unknown module'));
  const answer = await withTimeout(fetch(request, { method: 'HEAD' }), 5000).catch(() => undefined);
  return Boolean(
    answer && answer.status < 500 && !answer.headers.get('content-type')?.includes('javascript'),
  );
}

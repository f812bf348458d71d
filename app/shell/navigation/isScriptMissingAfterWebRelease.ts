import { undefinedOnTimeout } from '@/app/core/timeouts';

/**
 * Returns whether a file of the web app failed to load because a newer release has replaced it on the web
 * server. The server then responds with "not found" or with the app's HTML page. If the device is offline,
 * there is no response and the result is false.
 */
export async function isScriptMissingAfterWebRelease({
  message,
  request,
}: {
  message?: string;
  request?: string;
}) {
  // `request` is the URL of the missing file. If the server sent the app's HTML page instead of the file, the
  // error has no URL. Then check the error message of the bundler instead.
  if (!request) return Boolean(message?.startsWith('Requiring unknown module'));
  const response = await undefinedOnTimeout(fetch(request, { method: 'HEAD' }), 5000).catch(() => undefined);
  return Boolean(
    response && response.status < 500 && !response.headers.get('content-type')?.includes('javascript'),
  );
}

import type { ResponseData } from '@/contract/document';
import type { appConfig } from '../config';
import { noop } from '../helpers';
import { reportRejectedToken } from '../request';
import { rescue } from '../rescue';
import { rejectIfSessionChanged } from '../session';
import { abortAfterTimeout, REQUEST_TIMEOUT } from '../timeouts';
import { GET_UPLOAD_OBJECT_SIGNED_URL } from './documents';
import type { FileInfo } from './fileInfo';

type Folders = typeof appConfig.folders;
type Headers = Record<string, string>;

export interface SignedUrlOptions {
  folder: Folders[keyof Folders];
  file_type: FileInfo['graphqlType'];
  file_extension: FileInfo['extension'];
}
interface Upload {
  url: string;
  token: string | null;
  file: { type: string; buffer: Uint8Array<ArrayBuffer> };
  getSignedUrlOptions: SignedUrlOptions;
  headers?: Headers;
}

interface UploadUrlResponse {
  data?: ResponseData<'GET_UPLOAD_OBJECT_SIGNED_URL'>;
  errors?: { message: string }[];
}

// Slowest upload speed that doesn't run into the timeout.
const MIN_BYTES_PER_MS = 4;

function requireOk(response: Response) {
  if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
}

/**
 * Requests the URL for an upload. Doesn't use `apiRequest`, which would show errors: the caller decides how
 * to show them.
 */
export async function getUploadObjectSignedUrl(
  url: string,
  token: string | null,
  variables: SignedUrlOptions,
  headers: Headers,
) {
  const responseBody: UploadUrlResponse | undefined = await abortAfterTimeout(async (signal) => {
    const response = await fetch(`${url}?token=${token}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers },
      body: JSON.stringify({ query: GET_UPLOAD_OBJECT_SIGNED_URL, variables }),
      signal,
    });
    const responseBody = await response.json().catch(noop);
    if (token && responseBody?.AuthError) reportRejectedToken(token);
    requireOk(response);
    return responseBody;
  });
  if (responseBody?.errors) throw new Error(responseBody.errors[0]?.message);
  return rescue(() => responseBody?.data?.User.getUploadObjectSignedUrl);
}

export async function uploadFile({ url, token, file, getSignedUrlOptions, headers = {} }: Upload) {
  const signedUpload = await rejectIfSessionChanged(
    getUploadObjectSignedUrl(url, token, getSignedUrlOptions, headers),
  );
  if (!signedUpload) throw new Error('The response contains no upload URL');
  const send = (signal: AbortSignal) =>
    fetch(signedUpload.url, {
      method: 'PUT',
      headers: { ...headers, 'Content-Type': file.type },
      body: file.buffer,
      signal,
    });
  const timeout = REQUEST_TIMEOUT + file.buffer.byteLength / MIN_BYTES_PER_MS;
  const uploadResponse = await rejectIfSessionChanged(abortAfterTimeout(send, timeout));
  requireOk(uploadResponse);
  return { fileName: signedUpload.file_name, uploadResponse };
}

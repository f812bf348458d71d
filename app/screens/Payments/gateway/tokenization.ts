/** Returns YYMM: month "3" and year "30" become "3003". */
export const formatExpireDate = (month: string, year: string) =>
  year.padStart(2, '0') + month.padStart(2, '0');

export const encodeFetchTokenRequestBody = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');

/** Returns the query parameters of a URL without decoding them. Skips empty parameters. */
export function getUndecodedUrlParams(url: string): Partial<Record<string, string>> {
  const [beforeHash = ''] = url.split('#');
  const pairs = beforeHash.matchAll(/[?&]([^=&]+)=([^&]+)/g);
  return Object.fromEntries([...pairs].map(([, name, value]) => [name, value]));
}

/** Decodes a URL-encoded message from the gateway. Returns the text unchanged if decoding fails. */
export function decodeGatewayMessage(message: string | undefined) {
  try {
    return message && decodeURI(message);
  } catch {
    return message;
  }
}

function parseJsonObject(text = ''): Partial<Record<string, string>> | undefined {
  try {
    const value = JSON.parse(text);
    return typeof value === 'object' && value !== null ? value : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Parses the gateway's response: JSON, a web page that contains JSON, or a web page with the result in its
 * URL.
 */
export const parsePayfortTokenizationResponse = (text: string, url: string) =>
  parseJsonObject(text) ?? parseJsonObject(text.match(/\{.*?\}/)?.[0]) ?? getUndecodedUrlParams(url);

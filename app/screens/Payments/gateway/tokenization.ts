/** "3" and "30" become "3003": the year comes first. */
export const formatExpireDate = (month: string, year: string) =>
  year.padStart(2, '0') + month.padStart(2, '0');

export const encodeFetchTokenRequestBody = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');

/** The parameters of an address, as they stand there. Empty ones are none. */
export function parametersOf(address: string): Partial<Record<string, string>> {
  const [beforeHash = ''] = address.split('#');
  const pairs = beforeHash.matchAll(/[?&]([^=&]+)=([^&]+)/g);
  return Object.fromEntries([...pairs].map(([, name, value]) => [name, value]));
}

/** What the gateway says, which it sends encoded. */
export function readMessage(message: string | undefined) {
  try {
    return message && decodeURI(message);
  } catch {
    return message;
  }
}

function parse(text = ''): Partial<Record<string, string>> | undefined {
  try {
    const value = JSON.parse(text);
    return typeof value === 'object' && value !== null ? value : undefined;
  } catch {
    return undefined;
  }
}

/** The answer is a record, a page that holds one, or a page whose address tells the result. */
export const parsePayfortTokenizationResponse = (text: string, address: string) =>
  parse(text) ?? parse(text.match(/\{.*?\}/)?.[0]) ?? parametersOf(address);

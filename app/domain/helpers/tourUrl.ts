/**
 * Returns the URL of a 3D tour. Adds "https://" if the user has left it out. Returns `undefined` if the link
 * isn't a web address.
 */
export function getTourUrl(link?: string | null) {
  const text = link?.trim();
  if (!text) return undefined;
  if (/^https?:\/\//i.test(text)) return text;
  return /^[a-z][a-z0-9+.-]*:(?!\d)/i.test(text) ? undefined : `https://${text.replace(/^\/+/, '')}`;
}

/** Returns whether the link leads to the domain or to one of its subdomains. */
export function isTourLinkOnDomain(domain: string, link: string) {
  const url = getTourUrl(link);
  if (!url || !domain) return false;
  try {
    return `.${new URL(url).hostname}`.toLowerCase().endsWith(`.${domain.toLowerCase()}`);
  } catch {
    return false;
  }
}

/** Tours may be typed without a scheme. What is no web address is not opened. */
export function getTourUrl(link?: string | null) {
  const text = link?.trim();
  if (!text) return undefined;
  if (/^https?:\/\//i.test(text)) return text;
  return /^[a-z][a-z0-9+.-]*:(?!\d)/i.test(text) ? undefined : `https://${text.replace(/^\/+/, '')}`;
}

/** Whether the link leads to the provider's domain, or to one below it. */
export function isTourOf(domain: string, link: string) {
  const url = getTourUrl(link);
  if (!url || !domain) return false;
  try {
    return `.${new URL(url).hostname}`.toLowerCase().endsWith(`.${domain.toLowerCase()}`);
  } catch {
    return false;
  }
}

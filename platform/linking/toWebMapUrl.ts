const MAP_SITE = 'https://www.openstreetmap.org';

/** Converts links for map apps to the URL of a web map. Returns other URLs unchanged. */
export function toWebMapUrl(url: string) {
  const [, scheme, query] = /^(geo|google\.navigation):(.*)$/i.exec(url) ?? [];
  if (!scheme || !query) return url;
  const coordinates = /(-?\d+(?:\.\d+)?)(?:,|\+|%2C)(-?\d+(?:\.\d+)?)/i.exec(query.replace(/^0,0\?/, ''));
  return coordinates
    ? `${MAP_SITE}/?mlat=${coordinates[1]}&mlon=${coordinates[2]}#map=16/${coordinates[1]}/${coordinates[2]}`
    : url;
}

const MAP = 'https://www.openstreetmap.org';

/** A browser knows no map addresses: a map page shows the place instead. */
export function webAddressOf(address: string) {
  const [, scheme, rest] = /^(geo|google\.navigation):(.*)$/i.exec(address) ?? [];
  if (!scheme || !rest) return address;
  const place = /(-?\d+(?:\.\d+)?)(?:,|\+|%2C)(-?\d+(?:\.\d+)?)/i.exec(rest.replace(/^0,0\?/, ''));
  return place ? `${MAP}/?mlat=${place[1]}&mlon=${place[2]}#map=16/${place[1]}/${place[2]}` : address;
}

/*
 * Generates service providers for cities with more than 20 districts and finds those within an
 * area. The list is built once, when the module loads.
 */
import type { LocationInput, Maybe, ServiceProvider } from '@/contract/generated/server';
import { cities } from '../market/places';

const serviceNames = ['تصوير عقاري', 'تقييم عقارات', 'نقل أثاث', 'تنظيف منازل', 'صيانة مكيفات'];

const providers: ServiceProvider[] = cities
  .filter(({ districts }) => districts.length > 20)
  .flatMap((city) =>
    serviceNames.map((trade, index) => {
      // Steps of seven spread the trades over the city: with 25 districts the indexes are 3, 10,
      // 17, 24 and 6.
      const district = city.districts[(index * 7 + 3) % city.districts.length] ?? city;
      return {
        id: city.id * 10 + index,
        name: `${trade} ${city.ar}`,
        logo: `office-${city.id * 10 + index}.jpg`,
        location: district.position,
        imgs: [],
        content: `${trade} في ${city.ar} وما حولها.`,
        status: 1,
        user_id: 100003,
      };
    }),
  );

export function findServiceProviders(polygon: Maybe<LocationInput[]> | undefined) {
  // Only the polygon's bounding box counts, not its outline. Without points, Math.min gives
  // Infinity, so no provider matches.
  const lats = (polygon ?? []).map(({ lat }) => lat);
  const lngs = (polygon ?? []).map(({ lng }) => lng);
  return providers.filter(({ location }) => {
    if (!location) return false;
    const { lat, lng } = location;
    return (
      lat >= Math.min(...lats) &&
      lat <= Math.max(...lats) &&
      lng >= Math.min(...lngs) &&
      lng <= Math.max(...lngs)
    );
  });
}

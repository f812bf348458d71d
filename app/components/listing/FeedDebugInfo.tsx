import dayjs from 'dayjs';
import type { ElasticListing } from '@/app/domain';
import { TarvikText } from '@/ui-kit';

const asTime = (seconds: number) =>
  dayjs(seconds * 1000)
    .locale('en')
    .format('YYYY/MM/DD hh:mm');

export function FeedDebugInfo({ listing }: { listing: ElasticListing & { _score?: number | null } }) {
  const { _score, create_time, refresh, area, district_id, direction_id, location } = listing;
  const lines = [
    `score: ${_score ?? ''}`,
    `create: ${asTime(create_time)}`,
    `refresh: ${asTime(refresh)}`,
    `area: ${area ?? ''} district: ${district_id ?? ''} direction: ${direction_id ?? ''}`,
    `lat: ${location.lat}`,
    `lng: ${location.lng}`,
  ];
  return lines.map((line) => <TarvikText key={line}>{line}</TarvikText>);
}

/*
 * Shows how residents rate the district in the filter: a bar for each rated aspect, then the
 * users' reviews. The district id from the store is part of the query key, so another district
 * gets its own request and cache entry. Until there is data, the component returns early with the
 * loader, the error or an empty view.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { fetchDistrictRate } from '@/app/api/stats';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { deviceInfo } from '@/app/core/config';
import { asList, toPercentage, unixTimestampToDate } from '@/app/core/helpers';
import { useAppSelector } from '@/app/core/store';
import { shortFormat, strings } from '@/app/texts';
import { colors, RatingPercentage, TarvikText, UserRatingCard } from '@/ui-kit';
import { StatsLoader } from './StatsLoader';

/**
 * Each name serves twice, as a field of the response and as the key of its label, so the two must
 * stay the same.
 */
const aspects = [
  'electricity_water_rate',
  'internet_rate',
  'streets_rate',
  'medical_services_rate',
  'educational_services_rate',
] as const;

export function DistrictRateStats() {
  // 0 stands for "no district" and keeps the query disabled, so no request is sent with it.
  const districtId = useAppSelector((state) => state.filter.geoCode?.district_id) ?? 0;
  const query = useQuery({
    queryKey: ['fetchRating', districtId],
    queryFn: () => fetchDistrictRate({ district_id: districtId, offset: 0 }),
    enabled: Boolean(districtId),
  });

  const { data } = query;
  // The test is on the data and not on the status: if a later refetch fails, the ratings already
  // loaded stay on the screen.
  if (!data) {
    const request = toRequestState(query, 'stats_not_loaded');
    return <LoadingOrError request={request} placeholder={<StatsLoader />} empty={<View />} />;
  }
  return (
    <View style={styles.panel}>
      <TarvikText type="subtitle-3">{strings('rating')}</TarvikText>
      <View>
        {aspects.map((aspect) => {
          // An aspect with a score of 0 or without a score gets no bar, instead of a bar at 0%.
          const score = data[aspect];
          return score ? (
            <RatingPercentage
              key={aspect}
              label={strings(aspect)}
              value={Math.round(toPercentage(score))}
              background="gray"
            />
          ) : null;
        })}
      </View>
      <View style={styles.heading}>
        <TarvikText type="subtitle-3">{strings('users_review')}</TarvikText>
        <View style={styles.rule} />
      </View>
      <View>
        {asList(data.list).map(({ id, rate, created_time, comment }) => (
          <UserRatingCard
            key={id}
            value={toPercentage(rate)}
            date={shortFormat(unixTimestampToDate(created_time))}
            comment={comment ?? ''}
            background="gray"
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { minHeight: deviceInfo.height / 2, gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rule: { flex: 1, height: 1, backgroundColor: colors.GRAY_02 },
});

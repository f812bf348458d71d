import { StyleSheet, View } from 'react-native';
import { ListingDetailsRow, rowColor } from '@/app/components/listing';
import type { ShownListing } from '@/app/domain';
import { shortFormat, strings } from '@/app/texts';
import { colors, spacing, TarvikText } from '@/ui-kit';
import { AWAITED, useDetailRows } from './useDetailRows';

interface DetailsProps {
  listing: ShownListing;
  hideUnpublishedInfo?: boolean;
}

export function ListingDetails({ listing, hideUnpublishedInfo }: DetailsProps) {
  const { rows, isLoadingMore } = useDetailRows(listing, hideUnpublishedInfo);
  const awaited = rows.findIndex(({ field }) => field === AWAITED);
  return (
    <View>
      <TarvikText type="body-1" fontWeight="semiBold" customStyle={styles.title}>
        {strings('listing_details')}
      </TarvikText>
      {rows.map(({ field, ...row }, index) => {
        const backgroundColor = rowColor(index);
        if (awaited >= 0 && index >= awaited) {
          return <View key={field} style={[styles.awaited, { backgroundColor }]} />;
        }
        return (
          <ListingDetailsRow
            key={field}
            {...row}
            backgroundColor={backgroundColor}
            showMoreButton={field === 'more_features' && (isLoadingMore || Boolean(row.onPress))}
            showMoreLoading={isLoadingMore}
          />
        );
      })}
      {Boolean(listing.create_time) && (
        <TarvikText type="caption-1" color={colors.GRAY_05} customStyle={styles.created}>
          {`${strings('create_date')}: ${shortFormat(listing.create_time * 1000)}`}
        </TarvikText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...spacing.px4, ...spacing.py2 },
  awaited: { height: 40 },
  created: { ...spacing.px4, ...spacing.pt2 },
});

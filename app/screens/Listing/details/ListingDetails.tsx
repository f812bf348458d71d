import { StyleSheet, View } from 'react-native';
import { getAlternatingRowColor, ListingDetailsRow } from '@/app/components/listing';
import type { ShownListing } from '@/app/domain';
import { shortFormat, strings } from '@/app/texts';
import { colors, spacing, TarvikText } from '@/ui-kit';
import { PENDING_ROWS_FIELD, useListingDetailRowsAndCountView } from './useListingDetailRowsAndCountView';

interface DetailsProps {
  listing: ShownListing;
  hideUnpublishedInfo?: boolean;
}

export function ListingDetails({ listing, hideUnpublishedInfo }: DetailsProps) {
  const { rows, isLoadingMore } = useListingDetailRowsAndCountView(listing, hideUnpublishedInfo);
  const pendingIndex = rows.findIndex(({ field }) => field === PENDING_ROWS_FIELD);
  return (
    <View>
      <TarvikText type="body-1" fontWeight="semiBold" customStyle={styles.title}>
        {strings('listing_details')}
      </TarvikText>
      {rows.map(({ field, ...row }, index) => {
        const backgroundColor = getAlternatingRowColor(index);
        if (pendingIndex >= 0 && index >= pendingIndex) {
          return <View key={field} style={[styles.pending, { backgroundColor }]} />;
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
  pending: { height: 40 },
  created: { ...spacing.px4, ...spacing.pt2 },
});

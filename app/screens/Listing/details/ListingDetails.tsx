import { StyleSheet, View } from 'react-native';
import { shortFormat, strings } from '@/app/texts';
import { colors, spacing, TarvikText } from '@/ui-kit';
import type { ShownListing } from '../types';
import { ListingDetailsRow } from './ListingDetailsRow';
import { rowColor } from './rowColor';
import { useDetailRows } from './useDetailRows';

export function ListingDetails({ listing }: { listing: ShownListing }) {
  const { rows, fieldsLoading, hasExtendedRows } = useDetailRows(listing);
  return (
    <View>
      <TarvikText type="body-1" fontWeight="semiBold" customStyle={styles.title}>
        {strings('listing_details')}
      </TarvikText>
      {rows.map(({ field, ...row }, index) => (
        <ListingDetailsRow
          key={field}
          {...row}
          backgroundColor={rowColor(index)}
          showMoreButton={field === 'more_features' && (fieldsLoading || !hasExtendedRows)}
          showMoreLoading={fieldsLoading}
        />
      ))}
      {Boolean(listing.create_time) && (
        <TarvikText type="caption-1" color={colors.GRAY_05} customStyle={styles.created}>
          {`${strings('create_date')}: ${shortFormat(listing.create_time * 1000)}`}
        </TarvikText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...spacing.px4, ...spacing.pb2 },
  created: { ...spacing.px4, ...spacing.pt2 },
});

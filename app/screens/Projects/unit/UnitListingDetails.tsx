import { StyleSheet, View } from 'react-native';
import {
  getAlternatingRowColor,
  ListingDetailsRow,
  useCachedCategory,
  useListingViewCountAndCountView,
} from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import { getListingDetails, mapFieldsToSvgs, type ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';

type Unit = ShownListing & { bookable_unit_interested_users_count?: number | null };

export function UnitListingDetails({ listing }: { listing: Unit }) {
  const keys = useCachedCategory(listing.category)?.fields ?? [];
  const views = useListingViewCountAndCountView(listing.id);
  const { areaFields, otherFields } = getListingDetails(listing, appConfig.lang, keys);
  const interested = listing.bookable_unit_interested_users_count ?? 0;

  const rows = [
    ...areaFields,
    ...otherFields.filter(({ value }) => value),
    { field: 'views', label: strings('fil_views_count'), value: views },
    ...(interested > 0
      ? [
          {
            field: 'bookable_unit_interested_users_count',
            label: strings('interested_in_project'),
            value: interested,
          },
        ]
      : []),
  ];
  return (
    <View style={styles.table}>
      {rows.map(({ field, label, value }, index) => (
        <ListingDetailsRow
          key={label}
          Icon={mapFieldsToSvgs[field]}
          label={label}
          value={value}
          backgroundColor={getAlternatingRowColor(index)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ table: { borderBottomWidth: 1, borderBottomColor: colors.GRAY_02 } });

import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { TarvikButtonsGroup } from '@/ui-kit';
import { type ListingKind, useUserListingCount, useUserListingCountByKind } from './useListingCounts';

const MIN_LISTINGS_TO_FILTER = 20;

interface ListingKindFilterProps {
  userId: number;
  kind?: ListingKind;
  onChange: (kind?: ListingKind) => void;
}

/** Filters a user's listings by "for sale" or "for rent". Hidden if the user has only a few listings. */
export function ListingKindFilter({ userId, kind, onChange }: ListingKindFilterProps) {
  const isUseful = useUserListingCount(userId) > MIN_LISTINGS_TO_FILTER;
  const forSale = useUserListingCountByKind('for_sale', userId, isUseful);
  const forRent = useUserListingCountByKind('for_rent', userId, isUseful);
  if (!isUseful || forSale === undefined || forRent === undefined) return null;

  return (
    <View style={styles.bar}>
      <TarvikButtonsGroup
        togglable
        items={[
          { value: 'for_sale', label: `${strings('for_sale')} (${forSale})` },
          { value: 'for_rent', label: `${strings('for_rent')} (${forRent})` },
        ]}
        value={kind ?? null}
        onChangeSelection={({ value }) => onChange((value as ListingKind | null) ?? undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 4 } });

import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { TarvikButtonsGroup } from '@/ui-kit';
import { type ListingKind, useListingCount, useListingCountOf } from './useListingCounts';

const MANY = 20;

interface KindFilterProps {
  userId: number;
  kind?: ListingKind;
  onChange: (kind?: ListingKind) => void;
}

/** Homes for sale or for rent alone, where there are many. */
export function KindFilter({ userId, kind, onChange }: KindFilterProps) {
  const isUseful = useListingCount(userId) > MANY;
  const forSale = useListingCountOf('for_sale', userId, isUseful);
  const forRent = useListingCountOf('for_rent', userId, isUseful);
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

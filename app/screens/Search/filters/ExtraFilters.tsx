import Search from 'lucide-react-native/icons/search';
import { ScrollView, StyleSheet, View } from 'react-native';
import { dayInMilliseconds } from '@/app/core/helpers';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { updateListingDays, updateListingTypes } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, TarvikDropdown, TarvikFieldTitle, TarvikTag, TarvikTextInput } from '@/ui-kit';
import { useAdsByOwnerCounters } from './useAdsByOwnerCounters';
import type { useKeywordSearchInput } from './useKeywordSearchInput';

const ages: [label: TranslationKey, days: number][] = [
  ['day', 1],
  ['three_days', 3],
  ['week', 7],
  ['two_weeks', 14],
  ['month', 210],
];

function SourceTags() {
  const dispatch = useAppDispatch();
  const listingTypes = useAppSelector((state) => state.filter.listingTypes);
  const { formattedTypesCount } = useAdsByOwnerCounters();

  return (
    <View>
      <TarvikFieldTitle title={strings('show_listing_from')} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.tags}
      >
        {formattedTypesCount.map(({ label, value }) => (
          <TarvikTag
            key={value ?? 'all'}
            title={label}
            type="outline"
            size="small"
            isSelected={value === listingTypes}
            onChangeToggle={() => dispatch(updateListingTypes({ listingTypes: value }))}
          />
        ))}
      </ScrollView>
    </View>
  );
}

export function ExtraFilters({ keyword }: { keyword: ReturnType<typeof useKeywordSearchInput> }) {
  const dispatch = useAppDispatch();
  const listingDays = useAppSelector((state) => state.filter.listingDays);
  const items = [
    { label: strings('all'), value: -1 },
    ...ages.map(([label, days]) => ({ label: strings(label), value: days * dayInMilliseconds })),
  ];

  return (
    <>
      <SourceTags />
      <TarvikTextInput
        title={strings('text_search')}
        placeholder={strings('search')}
        value={keyword.text}
        onChangeText={keyword.type}
        endIcon={{ icon: Search, size: 20, color: colors.GRAY_04 }}
      />
      <TarvikDropdown
        title={strings('listing_date')}
        items={items}
        value={listingDays}
        onChangeValue={({ value }) => dispatch(updateListingDays({ listingDays: Number(value) }))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tags: { gap: 8 },
});

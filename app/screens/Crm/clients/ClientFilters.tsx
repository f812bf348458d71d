import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { useCategories } from '@/app/api/categories';
import type { CRMPriorities } from '@/app/api/crm';
import { appConfig } from '@/app/core/config';
import { strings, type TranslationKey } from '@/app/texts';
import {
  BaseTarvikPressable,
  colors,
  rounded,
  shadows,
  TarvikButtonsGroup,
  TarvikDropdown,
  TarvikShadow,
} from '@/ui-kit';
import { getClientSourceOptions, getCrmPriorityOptions } from '../options';
import type { CrmList } from './useCrmList';

interface FilterProps<Value> {
  title: TranslationKey;
  options: { label: string; value: Value }[];
  value?: Value;
  onChange: (value?: Value) => void;
}

function Filter<Value extends string>({ title, options, value, onChange }: FilterProps<Value>) {
  return (
    <TarvikDropdown
      isNarrow
      drawerTitle={strings(title)}
      placeholder={strings(title)}
      items={[{ label: strings('all'), value: '' }, ...options]}
      value={value}
      onChangeValue={(option) => onChange((option.value as Value) || undefined)}
      containerStyle={styles.filter}
    />
  );
}

export function ClientFilters({ crm }: { crm: CrmList }) {
  const { categories } = useCategories();
  if (crm.isSearching) {
    return (
      <View style={styles.bar}>
        <TarvikButtonsGroup
          background="white"
          items={[
            { label: strings('client_active'), value: 0 },
            { label: strings('agent_verification_archived'), value: 1 },
          ]}
          value={Number(crm.archived)}
          onChangeSelection={({ value }) => crm.setArchived(Boolean(value))}
          containerStyle={styles.filter}
        />
      </View>
    );
  }
  return (
    <View style={styles.bar}>
      <TarvikShadow size="xs" containerStyle={styles.filters}>
        <Filter
          title="source"
          options={getClientSourceOptions()}
          value={crm.source}
          onChange={crm.setSource}
        />
        <Filter<CRMPriorities>
          title="priority"
          options={getCrmPriorityOptions()}
          value={crm.priority}
          onChange={crm.setPriority}
        />
        <Filter
          title="category"
          options={categories.map(({ id, ...names }) => ({
            value: String(id),
            label: names[appConfig.lang],
          }))}
          value={crm.listingCategory ? String(crm.listingCategory) : undefined}
          onChange={(id) => crm.setListingCategory(Number(id ?? 0))}
        />
      </TarvikShadow>
      <BaseTarvikPressable
        accessibilityLabel={strings('enter_client_number')}
        onPress={() => crm.setIsSearching(true)}
        containerStyle={styles.search}
        style={styles.middle}
      >
        <Search size={24} color={colors.PRIMARY} />
      </BaseTarvikPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  filters: { flex: 1, flexDirection: 'row', gap: 4, backgroundColor: colors.GRAY_01, ...rounded.sm },
  filter: { flex: 1 },
  search: { width: 44, height: 44, backgroundColor: colors.WHITE, ...rounded.sm, ...shadows.xs },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

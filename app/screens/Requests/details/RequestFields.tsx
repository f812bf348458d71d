import { StyleSheet, View } from 'react-native';
import { useCategories } from '@/app/api/categories';
import type { UserSearch } from '@/app/api/requests';
import { ListingDetailsRow } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import { copy } from '@/app/core/helpers';
import { getSearchFields } from '@/app/domain';
import { startFromRightInArabic, strings } from '@/app/texts';
import { TwoToneTable } from '@/ui-kit';
import { formatRequestField } from './formatRequestField';

export function RequestFields({ request }: { request: UserSearch }) {
  const { categories } = useCategories();
  const { category, user_search_id: id } = request;
  return (
    <TwoToneTable>
      {getSearchFields(category ?? 0, categories).map((field) => {
        const value = formatRequestField(field, request);
        if (!value) return null;
        const isRange = field.type === 'two-input-range';
        return (
          <View key={field.key} style={styles.row}>
            <ListingDetailsRow
              label={field.name?.[appConfig.lang] ?? ''}
              value={isRange ? startFromRightInArabic(value) : value}
            />
          </View>
        );
      })}
      <View style={styles.row}>
        <ListingDetailsRow label={strings('user_search_id')} value={id} onPress={() => copy(id)} />
      </View>
    </TwoToneTable>
  );
}

const styles = StyleSheet.create({ row: { flex: 1 } });

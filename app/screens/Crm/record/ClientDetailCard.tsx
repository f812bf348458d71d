import { StyleSheet, View } from 'react-native';
import { useCategories } from '@/app/api/categories';
import type { CRMClient } from '@/app/api/crm';
import { LabelValueColumn } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { appendZeroToPhone } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { TaskDetailBackground } from '../tasks/TaskDetailBackground';
import { BookmarkIcon } from './BookmarkIcon';

export function ClientDetailCard({ client }: { client: CRMClient }) {
  const { name, phone, priority, source, listing_category } = client;
  const { categoriesWithoutAll } = useCategories();
  const category = categoriesWithoutAll.find(({ id }) => id === listing_category);
  const isFromApp = source === 'tarvik';
  return (
    <TaskDetailBackground style={styles.card}>
      <View style={styles.row}>
        <TarvikText color={colors.PRIMARY} containerStyle={styles.name}>
          {name}
        </TarvikText>
        {isFromApp && (
          <View style={styles.source}>
            <BookmarkIcon />
            <TarvikText type="body-3">ترفيك</TarvikText>
          </View>
        )}
      </View>
      <View style={styles.row}>
        <LabelValueColumn label={strings('phone')} value={appendZeroToPhone(phone)} />
        <LabelValueColumn label={strings('priority')} value={strings(priority)} />
      </View>
      <View style={styles.row}>
        <LabelValueColumn label={strings('crm_client_category')} value={category?.[appConfig.lang]} />
        <LabelValueColumn
          label={strings('source')}
          value={strings(isFromApp ? 'tarvik' : 'ejar_contract_commercial_unit_type_other')}
        />
      </View>
    </TaskDetailBackground>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
  source: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});

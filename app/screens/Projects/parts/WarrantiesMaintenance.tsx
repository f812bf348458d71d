import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { SvgPicture } from '@/platform/svgPicture';
import { colors, TarvikText, TwoToneTable } from '@/ui-kit';
import type { ProjectWarranty } from '../operations';

export function WarrantiesMaintenance({ warranties }: { warranties?: ProjectWarranty[] | null }) {
  return (
    <View>
      <TarvikText type="subtitle-3" containerStyle={styles.title}>
        {strings('warranties_and_maintenance')}
      </TarvikText>
      <TwoToneTable firstRowIsWhite containerStyle={styles.table}>
        {warranties?.map(({ meta_key_id, meta_key_name, value, icon_url_svg }) => (
          <View key={meta_key_id} style={styles.row}>
            <SvgPicture uri={icon_url_svg} size={20} />
            <TarvikText type="body-2" containerStyle={styles.half}>
              {meta_key_name[appConfig.lang]}
            </TarvikText>
            <TarvikText type="body-2" fontWeight="regular" containerStyle={styles.half}>
              {value?.[appConfig.lang]}
            </TarvikText>
          </View>
        ))}
      </TwoToneTable>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingVertical: 8 },
  table: { borderBottomWidth: 1, borderBottomColor: colors.GRAY_02 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 6 },
  half: { flex: 1 },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { parsePackageDescription } from '@/app/api/payments';
import { appConfig } from '@/app/core/config';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { formatRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, FormLayout, TarvikNumberInput, TarvikText } from '@/ui-kit';
import { getFeeName } from './getFeeName';

export function OwnerFeesAdsNumber() {
  const { fee } = useAppRoute<'OwnerFeesAdsNumber'>().params;
  const { goBack, navigate } = useAppNavigation();
  const [count, setCount] = useState(1);
  const { title } = parsePackageDescription(fee.description, appConfig.lang);
  const value = fee.value * count;

  return (
    <FormLayout
      headerText={strings('number_of_ads')}
      progress={{ currentPage: 2, totalPages: 4 }}
      backText={strings('back')}
      nextText={strings('next')}
      onPrev={goBack}
      onNext={() =>
        navigate('PaymentMethodScreen', {
          pkg: { ...fee, sub_pkg_type: fee.transaction_type, value, ...(title && { name: title }) },
        })
      }
      contentContainerStyle={styles.page}
    >
      <TarvikNumberInput
        title={strings('number_of_ads')}
        minValue={1}
        value={count}
        onChangeValue={setCount}
      />
      <View style={styles.row}>
        <TarvikText containerStyle={styles.label}>
          {strings('total_fee', { feesTitle: getFeeName(fee) })}
        </TarvikText>
        <TarvikText color={colors.GRAY_05}>{formatRiyals(fee.value)}</TarvikText>
      </View>
      <View style={styles.row}>
        <TarvikText type="subtitle-2" containerStyle={styles.label}>
          {strings('total_price')}
        </TarvikText>
        <TarvikText type="subtitle-2" color={colors.PRIMARY_07}>
          {formatRiyals(value)}
        </TarvikText>
      </View>
    </FormLayout>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  row: { flexDirection: 'row', gap: 12 },
  label: { flex: 1 },
});

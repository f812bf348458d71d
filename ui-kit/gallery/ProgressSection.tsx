import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikButton } from '../buttons';
import { Loader, ProgressBar, TarvikCircularProgress } from '../progress';
import { colors, step } from '../theme';
import { localized } from './localized';

const PAGES = 4;

export function ProgressSection() {
  const [page, setPage] = useState(1);
  return (
    <>
      <ProgressBar progress={{ value: page, maxValue: PAGES }} background="gray" />
      <ProgressBar indeterminate background="gray" />
      <View style={styles.row}>
        <TarvikCircularProgress
          value={page}
          maxValue={PAGES}
          radius={72}
          borderWidth={6}
          valueSuffix={`/${PAGES}`}
        />
        <TarvikCircularProgress value={4.2} maxValue={5} radius={72} borderWidth={6} color={colors.YELLOW} />
        <Loader />
        <Loader size="small" color={colors.BLUE} />
      </View>
      <TarvikButton
        title={localized('الخطوة التالية', 'Next step')}
        onPress={() => setPage((page % PAGES) + 1)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: step(4), justifyContent: 'space-around' },
});

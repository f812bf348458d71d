import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout, BottomContainer } from '@/app/components';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikButton, TarvikText } from '@/ui-kit';
import { BankLogo } from '../BankLogo';
import { formContentStyle } from '../formContentStyle';
import { InputTable, LoanTable, ResultTable } from './tables';

export function AhaliCalculatorResult() {
  const { input, result } = useAppRoute<'AhaliCalculatorResult'>().params;
  const { goBack, navigate } = useAppNavigation();
  const { user } = useUser();

  function apply() {
    const params = { input, result };
    if (user) return navigate('AhaliCalculatorApplyFormScreen', params);
    navigate('LoginScreen', { returnTo: 'AhaliCalculatorApplyFormScreen', returnToParams: params });
  }

  return (
    <AppLayout headerText={strings('ALAHLI')}>
      <ScrollView contentContainerStyle={formContentStyle}>
        <BankLogo name="SNB" />
        <InputTable input={input.data} />
        <LoanTable result={result} />
        <ResultTable result={result} />
        <TarvikText type="caption-1" color={colors.GRAY_05}>
          {strings('alahli_mortgage_disclaimer')}
        </TarvikText>
      </ScrollView>
      <BottomContainer style={styles.buttons}>
        <TarvikButton
          color="secondary"
          title={strings('calculate_again')}
          onPress={() => goBack()}
          containerStyle={styles.button}
        />
        <TarvikButton title={strings('apply_button')} onPress={apply} containerStyle={styles.button} />
      </BottomContainer>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 12 }, button: { flex: 1 } });

import { StyleSheet, View } from 'react-native';
import { BankInitialIcon } from '@/app/components';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';

/** Shows the logo and name of the bank that receives the loan request. */
export const BankLogo = ({ name }: { name: TranslationKey }) => (
  <View style={styles.logo}>
    <BankInitialIcon nameKey={name} />
    <TarvikText type="subtitle-1" color={colors.BLUE_08}>
      {strings(name)}
    </TarvikText>
  </View>
);

const styles = StyleSheet.create({
  logo: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 10 },
});

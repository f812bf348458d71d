import Landmark from 'lucide-react-native/icons/landmark';
import { StyleSheet, View } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, rounded, TarvikText } from '@/ui-kit';

/** The bank that gets the request. */
export const BankLogo = ({ name }: { name: TranslationKey }) => (
  <View style={styles.logo}>
    <View style={styles.emblem}>
      <Landmark width={26} height={26} color={colors.WHITE} />
    </View>
    <TarvikText type="subtitle-1" color={colors.BLUE_08}>
      {strings(name)}
    </TarvikText>
  </View>
);

const styles = StyleSheet.create({
  logo: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 10 },
  emblem: { padding: 8, backgroundColor: colors.BLUE_08, ...rounded.sm },
});

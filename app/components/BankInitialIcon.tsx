import { StyleSheet, View } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, rounded, TarvikText } from '@/ui-kit';

const brandColors: Partial<Record<TranslationKey, string>> = {
  ALRAJHI: '#2a2fd0',
  alrajhi: '#2a2fd0',
  ALAHLI: '#00653e',
  SNB: '#00653e',
  ALINMA: '#7a4b35',
  alinma: '#7a4b35',
  aljazira: '#0f7f8c',
};

/** Shows the first letter of a bank's name on the bank's brand color. */
export const BankInitialIcon = ({ nameKey }: { nameKey: TranslationKey }) => (
  <View aria-hidden style={[styles.mark, { backgroundColor: brandColors[nameKey] ?? colors.BLUE_08 }]}>
    <TarvikText type="subtitle-2" color={colors.WHITE}>
      {strings(nameKey)
        .replace(/^((البنك )?ال|Al)/, '')[0]
        ?.toUpperCase()}
    </TarvikText>
  </View>
);

const styles = StyleSheet.create({
  mark: { ...rounded.sm, width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});

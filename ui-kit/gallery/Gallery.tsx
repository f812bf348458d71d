import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isRightToLeft, setRightToLeft } from '@/platform/layout';
import { BaseTarvikPressable, IconTranslatorComponent, TarvikText } from '../base';
import { TarvikTextButton } from '../buttons';
import { DialogProvider } from '../dialogs';
import { TopAppBar } from '../frames';
import { KitRoot } from '../root';
import { colors, radius, step } from '../theme';
import { TarvikToastProvider } from '../toasts';
import { localized } from './localized';
import { sections } from './sections';

/** Shows all components of the UI kit in their different states, in Arabic or English. */
export function Gallery() {
  const [isArabic, setIsArabic] = useState(isRightToLeft);
  const [chosen, setChosen] = useState<number>();
  const section = chosen === undefined ? undefined : sections[chosen];

  function switchLanguage() {
    setRightToLeft(!isArabic);
    setIsArabic(!isArabic);
  }

  return (
    <KitRoot>
      <View key={String(isArabic)} style={styles.page}>
        <TopAppBar
          text={section ? localized(section.arabic, section.english) : localized('عناصر الواجهة', 'UI kit')}
          left={section ? undefined : null}
          goBack={() => setChosen(undefined)}
          right={
            <TarvikTextButton
              title={localized('English', 'العربية')}
              onPress={switchLanguage}
              containerStyle={styles.language}
            />
          }
        />
        <ScrollView key={chosen} style={styles.scroll} contentContainerStyle={styles.content}>
          {section ? (
            <View style={styles.card}>
              <section.Content />
            </View>
          ) : (
            <View style={styles.tiles}>
              {sections.map(({ arabic, english, icon }, index) => (
                <BaseTarvikPressable
                  key={english}
                  accessibilityLabel={localized(arabic, english)}
                  onPress={() => setChosen(index)}
                  containerStyle={styles.tile}
                  style={styles.inside}
                >
                  <IconTranslatorComponent icon={icon} size={26} color={colors.PRIMARY} />
                  <TarvikText type="button">{localized(arabic, english)}</TarvikText>
                </BaseTarvikPressable>
              ))}
            </View>
          )}
        </ScrollView>
        <TarvikToastProvider />
        <DialogProvider />
      </View>
    </KitRoot>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.GRAY_01, flex: 1 },
  language: { alignSelf: 'center' },
  scroll: { flex: 1 },
  content: { padding: step(3) },
  card: { backgroundColor: colors.WHITE, borderRadius: radius.md, gap: step(4), padding: step(4) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: step(3) },
  tile: { backgroundColor: colors.WHITE, borderRadius: radius.md, flexBasis: '45%', flexGrow: 1 },
  inside: { gap: step(3), padding: step(4) },
});

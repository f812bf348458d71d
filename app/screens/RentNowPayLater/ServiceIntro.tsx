import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openUrl } from '@/app/core/helpers';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, type IconComponent, rounded, TarvikText } from '@/ui-kit';

interface ServiceIntroProps {
  icon: IconComponent;
  description: TranslationKey;
  heading: TranslationKey;
  lines: readonly TranslationKey[];
  /** Renders the number or icon in front of each line. */
  renderMark: (order: number) => ReactNode;
  helpUrl: string;
}

/** Explains "rent now, pay later". Used on the screens for tenants and for landlords. */
export function ServiceIntro({
  icon: Icon,
  description,
  heading,
  lines,
  renderMark,
  helpUrl,
}: ServiceIntroProps) {
  return (
    <View style={styles.intro}>
      <View style={styles.badge}>
        <Icon width={36} height={36} color={colors.WHITE} />
      </View>
      <TarvikText textAlign="center">{strings(description)}</TarvikText>
      <View style={styles.lines}>
        <TarvikText type="subtitle-2">{strings(heading)}</TarvikText>
        {lines.map((line, index) => (
          <View key={line} style={styles.line}>
            {renderMark(index + 1)}
            <TarvikText type="body-2" containerStyle={styles.text}>
              {strings(line)}
            </TarvikText>
          </View>
        ))}
        <TarvikText type="body-2" pressableColor={colors.BLUE} onPress={() => openUrl(helpUrl)}>
          {strings('learn_more')}
        </TarvikText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { alignItems: 'center', gap: 16 },
  badge: { padding: 18, backgroundColor: colors.PRIMARY, ...rounded.circle },
  lines: {
    alignSelf: 'stretch',
    gap: 14,
    paddingTop: 16,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY_02,
  },
  line: { flexDirection: 'row', gap: 10 },
  text: { flex: 1 },
});

import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { parseJsonOrNull } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikText, TarvikTextButton } from '@/ui-kit';

interface ServiceDescriptionProps {
  title: string;
  /** JSON from the server with the texts in both languages. */
  texts?: string | null;
  onExample?: () => void;
}

type Texts = Partial<Record<string, { description?: string }>> | null;

export function ServiceDescription({ title, texts, onExample }: ServiceDescriptionProps) {
  const description = (parseJsonOrNull(texts) as Texts)?.[appConfig.lang]?.description;
  const lines = typeof description === 'string' ? description.split('\n') : [];
  return (
    <View style={styles.box}>
      <TarvikText type="subtitle-3">{title}</TarvikText>
      {lines.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines may repeat, and the text never changes
        <TarvikText key={index} type="body-2" fontWeight={line.includes(':') ? 'semiBold' : 'light'}>
          {line}
        </TarvikText>
      ))}
      {onExample && (
        <TarvikTextButton
          title={strings('photography_services_example_link')}
          onPress={onExample}
          containerStyle={styles.example}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...rounded.md, gap: 6, padding: 16, backgroundColor: colors.WHITE },
  example: { alignSelf: 'center' },
});

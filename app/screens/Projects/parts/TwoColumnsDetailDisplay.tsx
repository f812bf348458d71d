import { StyleSheet, View } from 'react-native';
import { colors, TarvikText } from '@/ui-kit';
import { type BoxedIcon, IconBox } from './IconBox';

export interface GridItem extends BoxedIcon {
  key: string;
  title: string;
  value?: string;
}

/** Shows titles and values in two columns, each with an icon. */
export function TwoColumnsDetailDisplay({ data }: { data: GridItem[] }) {
  return (
    <View style={styles.grid}>
      {data.map(({ key, title, value, ...icon }) => (
        <View key={key} style={styles.cell}>
          <IconBox {...icon} />
          <View style={styles.texts}>
            <TarvikText
              type="body-2"
              color={value === undefined ? undefined : colors.GRAY_05}
              maxFontSizeMultiplier={1.3}
            >
              {title}
            </TarvikText>
            {value !== undefined && (
              <TarvikText type="body-2" fontWeight="regular">
                {value}
              </TarvikText>
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  cell: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingEnd: 4 },
  texts: { flex: 1 },
});

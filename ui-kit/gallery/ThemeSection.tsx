import { StyleSheet, View } from 'react-native';
import { TarvikShadow, TarvikText } from '../base';
import { bg, colors, radius, step, type TextType, textStyleMapping } from '../theme';
import { localized } from './localized';

const HUES = ['green', 'blue', 'yellow', 'red', 'gray', 'golden'] as const;
const SHADES = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
const ELEVATIONS = ['xs', 'sm', 'md', 'lg', 'xl'] as const;

export function ThemeSection() {
  return (
    <>
      <View>
        {HUES.map((hue) => (
          <View key={hue} style={styles.hue}>
            {SHADES.map((shade) => (
              <View key={shade} style={[styles.shade, bg[`${hue}_${shade}`]]} />
            ))}
          </View>
        ))}
      </View>
      <View style={styles.shadows}>
        {ELEVATIONS.map((size) => (
          <TarvikShadow key={size} size={size} containerStyle={styles.raised}>
            <TarvikText type="caption-1">{size}</TarvikText>
          </TarvikShadow>
        ))}
      </View>
      {(Object.keys(textStyleMapping) as TextType[]).map((type) => (
        <TarvikText key={type} type={type} numberOfLines={1}>
          {localized('فيلا في الرياض 320 م²', 'A villa, 320 m²')}
        </TarvikText>
      ))}
      <TarvikText onPress={() => {}}>{localized('نص يُضغط', 'Text to press')}</TarvikText>
      <TarvikText disabled>{localized('نص غير متاح', 'Disabled text')}</TarvikText>
    </>
  );
}

const styles = StyleSheet.create({
  hue: { flexDirection: 'row' },
  shade: { flex: 1, height: 24 },
  shadows: { flexDirection: 'row', gap: step(3), justifyContent: 'space-between', paddingVertical: step(2) },
  raised: {
    alignItems: 'center',
    backgroundColor: colors.WHITE,
    borderRadius: radius.sm,
    height: 44,
    justifyContent: 'center',
    width: 44,
  },
});

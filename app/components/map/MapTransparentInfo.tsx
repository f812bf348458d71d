import { StyleSheet, View } from 'react-native';
import { colors, TarvikText, transparentColor } from '@/ui-kit';

/** Shows a short text on a map. All touches go to the map. */
export function MapTransparentInfo({ text, visible = true }: { text: string; visible?: boolean }) {
  if (!visible) return null;
  return (
    <View style={styles.band} pointerEvents="none">
      <TarvikText type="body-3" fontWeight="regular" color={colors.WHITE}>
        {text}
      </TarvikText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: '35%',
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: transparentColor(colors.GRAY_07, 0.8),
  },
});

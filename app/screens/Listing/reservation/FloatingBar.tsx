import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, TarvikShadow, useToastObstacle } from '@/ui-kit';

/** Shows a floating bar over a listing's screen, just above the footer. */
export function FloatingBar({ children }: { children: ReactNode }) {
  return (
    <View ref={useToastObstacle()} style={styles.place} pointerEvents="box-none">
      <TarvikShadow size="md" containerStyle={styles.bar}>
        {children}
      </TarvikShadow>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 70, start: 0, end: 0, alignItems: 'center', zIndex: 5 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    width: '95%',
    minHeight: 64,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: colors.WHITE,
  },
});

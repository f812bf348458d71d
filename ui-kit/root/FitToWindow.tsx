import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWindowScale } from '@/platform/window';
import { Dimensions } from '../theme';

/**
 * Scales its children if the window's width has changed since the app started, for example because the user
 * has unfolded the phone. The UI kit calculates its sizes from the width at startup.
 */
export function FitToWindow({ children }: { children: ReactNode }) {
  const scale = useWindowScale();
  return (
    <View
      // Keeps the native view when the scale changes. Otherwise, Android would detach all views inside and
      // attach them again.
      collapsable={false}
      style={
        scale === 1 ? styles.fill : [styles.scaled, { height: `${100 / scale}%`, transform: [{ scale }] }]
      }
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  scaled: { alignSelf: 'center', transformOrigin: 'top', width: Dimensions.deviceWidth },
});

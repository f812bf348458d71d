import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { colors, getMotionDuration, spacing, transparentColor, useNativeDriver } from '@/ui-kit';

const ROWS = [0, 1, 2, 3, 4, 5];
// Color of the gray boxes that stand for texts and photos. Darker than the background of the lists.
const shade = transparentColor(colors.GRAY_02, 0.7);

/** Shows placeholders for rows while listings are loading. */
export function ListingSkeletons() {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (!getMotionDuration(700)) return;
    const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration: 700, useNativeDriver });
    const pulse = Animated.loop(Animated.sequence([fade(0.45), fade(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);

  return (
    <Animated.View
      accessibilityRole="progressbar"
      accessibilityLabel={strings('loading')}
      testID="listing-skeletons"
      style={{ opacity }}
    >
      {ROWS.map((row) => (
        <View key={row} style={[spacing.px4, spacing.py2]}>
          <View style={styles.card}>
            <View style={styles.texts}>
              <View style={[styles.line, { width: '55%' }]} />
              <View style={[styles.line, { width: '75%' }]} />
              <View style={[styles.line, { width: '90%' }]} />
              <View style={[styles.line, { width: '40%' }]} />
            </View>
            <View style={styles.picture} />
          </View>
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    height: 118,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.WHITE,
  },
  texts: { flex: 1, justifyContent: 'space-evenly', padding: 12 },
  line: { height: 10, borderRadius: 4, backgroundColor: shade },
  picture: { width: '35%', backgroundColor: shade },
});

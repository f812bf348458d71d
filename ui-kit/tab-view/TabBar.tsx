import { useEffect, useRef, useState } from 'react';
import { Animated, type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';
import { RipplePressable, TarvikText } from '../base';
import { motionDuration, useNativeDriver } from '../motion';
import { colors, getBackgroundColor, isRTL, step } from '../theme';
import { revealTab } from './revealTab';

interface TabBarProps {
  titles: readonly string[];
  index: number;
  onPress: (index: number) => void;
  background?: string;
  scrollEnabled?: boolean;
}

const INDICATOR_WIDTH = 100;

export function TabBar({ titles, index, onPress, background, scrollEnabled }: TabBarProps) {
  const bar = useRef<ScrollView>(null);
  const tabs = useRef<(View | null)[]>([]);
  const [places, setPlaces] = useState<Record<number, LayoutRectangle>>({});
  const place = places[index];

  useEffect(() => {
    if (scrollEnabled && place) revealTab(bar.current, tabs.current[index] ?? null, place.x);
  }, [scrollEnabled, index, place]);

  const row = (
    <View accessibilityRole="tablist" style={styles.row}>
      {titles.map((title, position) => (
        <RipplePressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its place
          key={position}
          ref={(tab) => {
            tabs.current[position] = tab;
          }}
          accessibilityRole="tab"
          accessibilityLabel={title}
          aria-selected={position === index}
          rippleColor={colors.PRIMARY_02}
          rippleForeground={false}
          onPress={() => onPress(position)}
          onLayout={({ nativeEvent: { layout } }) => {
            if (layout.width) setPlaces((others) => ({ ...others, [position]: layout }));
          }}
          style={[styles.tab, !scrollEnabled && styles.share]}
        >
          <TarvikText
            type="subtitle-3"
            fontWeight="medium"
            textAlign="center"
            color={position === index ? colors.GRAY_07 : colors.GRAY_05}
          >
            {title}
          </TarvikText>
        </RipplePressable>
      ))}
      {place && <Indicator place={place} />}
    </View>
  );

  return (
    <View style={[styles.bar, getBackgroundColor(background)]}>
      {scrollEnabled ? (
        <ScrollView ref={bar} horizontal showsHorizontalScrollIndicator={false}>
          {row}
        </ScrollView>
      ) : (
        row
      )}
    </View>
  );
}

function Indicator({ place: { x, width } }: { place: LayoutRectangle }) {
  const moved = useRef(new Animated.Value(x)).current;
  const stretched = useRef(new Animated.Value(width / INDICATOR_WIDTH)).current;

  useEffect(() => {
    const timing = { duration: motionDuration(200), useNativeDriver };
    Animated.parallel([
      Animated.timing(moved, { toValue: x, ...timing }),
      Animated.timing(stretched, { toValue: width / INDICATOR_WIDTH, ...timing }),
    ]).start();
  }, [moved, stretched, x, width]);

  return (
    <Animated.View
      style={[
        styles.indicator,
        isRTL() ? styles.fromEnd : styles.fromStart,
        { transform: [{ translateX: moved }, { scaleX: stretched }] },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderColor: colors.GRAY_01 },
  row: { flexDirection: 'row', flexGrow: 1 },
  tab: { justifyContent: 'center', minHeight: 48, paddingHorizontal: step(4), paddingVertical: step(2) },
  share: { flex: 1, paddingHorizontal: step(1) },
  indicator: {
    backgroundColor: colors.PRIMARY,
    bottom: 0,
    height: 4,
    position: 'absolute',
    transformOrigin: 'left',
    width: INDICATOR_WIDTH,
  },
  // The physical left, from where tabs are measured in both directions. "left" itself is
  // the right side in the first run on an Arabic phone.
  fromStart: { start: 0 },
  fromEnd: { end: 0 },
});

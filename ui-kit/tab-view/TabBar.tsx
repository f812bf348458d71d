import { useEffect, useRef, useState } from 'react';
import { Animated, type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';
import { RipplePressable, TarvikText } from '../base';
import { getMotionDuration, useNativeDriver } from '../motion';
import { colors, getBackgroundColor, isRTL, step } from '../theme';
import { scrollToTab } from './scrollToTab';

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
  const [tabLayouts, setTabLayouts] = useState<Record<number, LayoutRectangle>>({});
  const selectedTabLayout = tabLayouts[index];

  useEffect(() => {
    if (scrollEnabled && selectedTabLayout)
      scrollToTab(bar.current, tabs.current[index] ?? null, selectedTabLayout.x);
  }, [scrollEnabled, index, selectedTabLayout]);

  const row = (
    <View accessibilityRole="tablist" style={styles.row}>
      {titles.map((title, position) => (
        <RipplePressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab is identified by its position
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
            if (layout.width) setTabLayouts((layouts) => ({ ...layouts, [position]: layout }));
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
      {selectedTabLayout && <Indicator tabLayout={selectedTabLayout} />}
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

function Indicator({ tabLayout: { x, width } }: { tabLayout: LayoutRectangle }) {
  const translateX = useRef(new Animated.Value(x)).current;
  const scaleX = useRef(new Animated.Value(width / INDICATOR_WIDTH)).current;

  useEffect(() => {
    const timing = { duration: getMotionDuration(200), useNativeDriver };
    Animated.parallel([
      Animated.timing(translateX, { toValue: x, ...timing }),
      Animated.timing(scaleX, { toValue: width / INDICATOR_WIDTH, ...timing }),
    ]).start();
  }, [translateX, scaleX, x, width]);

  return (
    <Animated.View
      style={[
        styles.indicator,
        isRTL() ? styles.fromEnd : styles.fromStart,
        { transform: [{ translateX }, { scaleX }] },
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
  // Both styles put the indicator at the left edge, from which the positions of the tabs are measured:
  // `fromStart` in English, and `fromEnd` in Arabic. Don't use `left` instead: when the app first starts on
  // an Arabic phone, `left` means the right side.
  fromStart: { start: 0 },
  fromEnd: { end: 0 },
});

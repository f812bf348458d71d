import { Animated, StyleSheet, View } from 'react-native';
import { useFadeAnimation } from '@/app/components';
import { useCurrentScreen } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { strings } from '@/app/texts';
import { colors, getSize, TarvikText, transparentColor } from '@/ui-kit';
import { useIsCountryView } from '../useIsCountryView';

export function MapCounterIcon() {
  const total = useAppSelector((state) => state.listing.total);
  const current = useAppSelector((state) => state.listing.list.length);
  const isCalloutOpen = useAppSelector((state) => state.general.callout.open);
  const screen = useCurrentScreen();
  const { styles: slide } = useFadeAnimation({ side: 'up', visible: !isCalloutOpen });
  const isCountryView = useIsCountryView();
  if (!total || isCountryView || screen === 'BookableProjectsScreen') return null;

  return (
    <Animated.View style={[styles.place, slide]} pointerEvents="none">
      <View style={styles.pill}>
        <TarvikText color={colors.WHITE} maxFontSizeMultiplier={1.2} customStyle={styles.text}>
          {strings(':current of :total shown', { current, total })}
        </TarvikText>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Places the counter between the map buttons and the map's attribution.
  place: {
    position: 'absolute',
    bottom: getSize(360, 60).height,
    height: getSize(40).width,
    end: '1%',
  },
  pill: {
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: transparentColor(colors.GRAY_09, 0.5),
  },
  text: { fontSize: 13, lineHeight: 18 },
});

import LoaderCircle from 'lucide-react-native/icons/loader-circle';
import { useEffect, useRef } from 'react';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  Animated,
  Easing,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import { kitText } from '../handle';
import { prefersReducedMotion, useNativeDriver } from '../motion';
import { colors } from '../theme';

// While a phone's animations are switched off, Android's own spinner is invisible, so that pages and buttons
// would be empty while they load. Before Android 9, the battery saver also switches them off, and React Native
// can't tell.
const isNativeSpinnerVisible = () =>
  Platform.OS !== 'android' || !(Platform.Version < 28 || prefersReducedMotion());

/** `ActivityIndicator` with a label for screen readers. */
export function Spinner(props: ActivityIndicatorProps) {
  const Circle = isNativeSpinnerVisible() ? ActivityIndicator : TurningCircle;
  return <Circle accessibilityLabel={kitText('loading')} color={colors.PRIMARY} {...props} />;
}

const sizes = { small: 20, large: 36 };

function TurningCircle({ size = 'small', color, style, ...view }: ActivityIndicatorProps) {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const animation = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver }),
    );
    animation.start();
    return () => animation.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={[styles.circle, style]}>
      <Animated.View accessibilityRole="progressbar" {...view} style={{ transform: [{ rotate }] }}>
        <LoaderCircle color={color} size={typeof size === 'string' ? sizes[size] : size} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });

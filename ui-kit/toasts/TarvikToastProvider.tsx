import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { motionDuration, useNativeDriver } from '../motion';
import { mountHost, type ShownToast } from './layer';
import { toastConfig } from './toastConfig';

const BOTTOM_OFFSET = 80;

export function TarvikToastProvider() {
  const [shown, setShown] = useState<ShownToast>();
  useEffect(() => mountHost(setShown), []);

  return (
    <View style={styles.layer} accessibilityLiveRegion="polite">
      {shown && <RisingToast key={shown.text} toast={shown} />}
    </View>
  );
}

function RisingToast({ toast }: { toast: ShownToast }) {
  const risen = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    Animated.timing(risen, {
      toValue: 1,
      duration: motionDuration(220),
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    }).start();
  }, [risen]);

  const translateY = risen.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <Animated.View style={[styles.toast, { opacity: risen, transform: [{ translateY }] }]}>
      {toastConfig[toast.type](toast)}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    bottom: BOTTOM_OFFSET,
    end: 0,
    pointerEvents: 'box-none',
    position: 'absolute',
    start: 0,
    zIndex: 100,
  },
  toast: { alignItems: 'center', pointerEvents: 'box-none' },
});

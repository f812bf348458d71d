import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { AppLayout, SubmitButton } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, getMotionDuration, rounded, TarvikText, useNativeDriver } from '@/ui-kit';
import { useLeaveCheckout } from './payment/useLeaveCheckout';

// Shows a check mark that grows with a slight bounce, inside a halo that grows with the check mark.
function SuccessPicture() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.out(Easing.back(1.8));
    Animated.timing(progress, {
      toValue: 1,
      duration: getMotionDuration(450),
      easing,
      useNativeDriver,
    }).start();
  }, [progress]);
  const growFrom = (from: number) => [
    { scale: progress.interpolate({ inputRange: [0, 1], outputRange: [from, 1] }) },
  ];
  return (
    <Animated.View style={[styles.halo, { opacity: progress, transform: growFrom(0.4) }]}>
      <Animated.View style={[styles.picture, { transform: growFrom(0.6) }]}>
        <Check width={44} height={44} strokeWidth={3} color={colors.WHITE} />
      </Animated.View>
    </Animated.View>
  );
}

export function PaymentSuccessScreen() {
  const { onDismiss } = useAppRoute<'PaymentSuccessScreen'>().params ?? {};
  const leaveCheckout = useLeaveCheckout();
  const leave = () => leaveCheckout(onDismiss);

  return (
    <AppLayout customHeader={null}>
      <View style={styles.top}>
        <ClickableIcon
          icon={X}
          color={colors.GRAY_05}
          onPress={leave}
          accessibilityLabel={strings('close')}
        />
      </View>
      <View style={styles.middle}>
        <SuccessPicture />
        <TarvikText type="subtitle-1" textAlign="center" isHeading>
          {strings('payment_success_title')}
        </TarvikText>
        <TarvikText type="body-1" color={colors.GRAY_05} textAlign="center">
          {strings('payment_success_caption')}
        </TarvikText>
      </View>
      <SubmitButton onPress={leave} />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'flex-end', paddingHorizontal: 16, paddingTop: 40 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  halo: { backgroundColor: colors.PRIMARY_01, padding: 20, marginBottom: 12, ...rounded.circle },
  picture: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.PRIMARY,
    ...rounded.circle,
  },
});

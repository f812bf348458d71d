import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import logo from '@/app/assets/logo.png';
import { appConfig, deviceInfo } from '@/app/core/config';
import { useAppSelector } from '@/app/core/store';
import { colors, TarvikText, useNativeDriver } from '@/ui-kit';

const SLOGAN = 'بيتك القادم أقرب مما تظن';

export function SplashScreen() {
  const isAppReady = useAppSelector((state) => state.general.isAppReady);
  const { dispatch } = useNavigation();
  const [lift] = useState(() => new Animated.Value(0));
  const [appear] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const animation = Animated.parallel([
      Animated.spring(lift, { toValue: -30, tension: 20, useNativeDriver }),
      Animated.timing(appear, { toValue: 1, duration: 500, useNativeDriver }),
    ]);
    animation.start();
    return () => animation.stop();
  }, [lift, appear]);

  useEffect(() => {
    if (!isAppReady) return;
    // Replace the splash screen itself, not the top screen: a link may already have opened another screen on
    // top.
    dispatch(({ key }) => ({ ...StackActions.replace('MapScreen'), target: key }));
  }, [isAppReady, dispatch]);

  const environment = appConfig.env === 'production' ? '' : appConfig.env;
  return (
    <View style={styles.screen}>
      <Animated.Image
        source={logo}
        style={[styles.logo, { transform: [{ translateY: lift }] }]}
        fadeDuration={0}
      />
      <Animated.View style={[styles.texts, { opacity: appear }]}>
        <TarvikText type="headline-6" color={colors.GRAY_05} textAlign="center">
          {SLOGAN}
        </TarvikText>
        <TarvikText type="body-3" color={colors.GRAY_05} textAlign="center">
          {`${deviceInfo.version} ${environment}`}
        </TarvikText>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.WHITE },
  logo: { width: 200, height: 200 },
  texts: { gap: 8 },
});

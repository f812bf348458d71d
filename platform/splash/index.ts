import * as SplashScreen from 'expo-splash-screen';

export function hideSplash() {
  SplashScreen.hideAsync().catch(() => undefined);
}

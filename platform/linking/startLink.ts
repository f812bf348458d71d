import AsyncStorage from '@react-native-async-storage/async-storage';
import { Linking } from 'react-native';

// Android hands the link that opened the app last to each restart within it as well.
const LEFT = 'left_start_link';
let current: string | null = null;

export async function getInitialUrl(): Promise<string | null> {
  const left = await AsyncStorage.getItem(LEFT);
  if (left) await AsyncStorage.removeItem(LEFT);
  current = await Linking.getInitialURL();
  return current === left ? null : current;
}

export function onUrl(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    current = url;
    listener(url);
  });
  return () => subscription.remove();
}

/** Before a restart: a link that has been opened by now is not opened again. */
export async function leaveStartLink() {
  if (current) await AsyncStorage.setItem(LEFT, current);
}

import { addScreenshotListener } from 'expo-screen-capture';

export function onScreenshot(listener: () => void) {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
}

import { requireOptionalNativeModule } from 'expo';
import type { GestureResponderEvent } from 'react-native';

interface NativeScrolling {
  letPageScroll(input: number): Promise<void>;
}

const native = requireOptionalNativeModule<NativeScrolling>('TarvikScrolling');

/**
 * Lets the user scroll the page with a finger on a one-line text input. When touched, an input keeps the
 * gesture for itself, and only gives it back if its text is aligned to the left.
 */
export const letPageScroll: ((event: GestureResponderEvent) => void) | undefined = ({ nativeEvent }) => {
  native?.letPageScroll(Number(nativeEvent.target));
};

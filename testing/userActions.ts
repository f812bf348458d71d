import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';

/** Presses the button with this text, or the element with another `role`, as soon as it is enabled. */
export async function tap(name: TranslationKey, role = 'button') {
  fireEvent.press(await screen.findByRole(role as 'button', { name: strings(name), disabled: false }));
}

/** Presses a button without waiting until it is enabled, to test that a disabled button does nothing. */
export async function tapEvenIfDisabled(name: TranslationKey) {
  fireEvent.press(await screen.findByRole('button', { name: strings(name) }));
}

export async function enterText(field: TranslationKey, text: string) {
  fireEvent.changeText(await screen.findByLabelText(strings(field)), text);
}

export const goBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

/**
 * Opens a screen without pressing a button. Use this in tests only for screens that no visible button opens.
 */
export { navigate } from '@/app/core/navigation';

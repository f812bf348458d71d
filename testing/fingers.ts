import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';

/** Presses what bears this text, as soon as it can be pressed. */
export async function tap(name: TranslationKey, role = 'button') {
  fireEvent.press(await screen.findByRole(role as 'button', { name: strings(name), disabled: false }));
}

/** For what should not react: a disabled button takes the press as well. */
export async function tapEvenIfDisabled(name: TranslationKey) {
  fireEvent.press(await screen.findByRole('button', { name: strings(name) }));
}

export async function enter(field: TranslationKey, text: string) {
  fireEvent.changeText(await screen.findByLabelText(strings(field)), text);
}

export const goBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

/** Where no button leads at once. */
export { navigate } from '@/app/core/navigation';

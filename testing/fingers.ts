import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';

/** Presses what bears this text, as soon as it is there. */
export async function tap(name: TranslationKey, role = 'button') {
  fireEvent.press(await screen.findByRole(role as 'button', { name: strings(name) }));
}

export async function enter(field: TranslationKey, text: string) {
  fireEvent.changeText(await screen.findByLabelText(strings(field)), text);
}

export const goBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

import { render, screen } from '@testing-library/react-native';
import { AppRegistry } from 'react-native';
import { strings } from '@/app/texts';
import { preparePhone } from './phone';
import type { Account } from './server';

const register = jest.spyOn(AppRegistry, 'registerComponent');
require('@/app/index');
const [, getRoot] = register.mock.lastCall ?? [];

/** Starts the whole client as its icon does, and waits for the map. */
export async function startClient({ as }: { as?: Account } = {}) {
  const Root = getRoot?.();
  if (!Root) throw new Error('The app has registered no root');
  await preparePhone(as);
  render(<Root />);
  await screen.findByRole('tab', { name: strings('for_sale') });
}

import { render, screen } from '@testing-library/react-native';
import { AppRegistry } from 'react-native';
import { strings } from '@/app/texts';
import { storeTestSession } from './phone';
import type { Account } from './server';

const registerComponent = jest.spyOn(AppRegistry, 'registerComponent');
require('@/app/index');
const [, getRoot] = registerComponent.mock.lastCall ?? [];

/** Renders the whole app, signed in with the account `as` if given, and waits for the map. */
export async function renderApp({ as }: { as?: Account } = {}) {
  const Root = getRoot?.();
  if (!Root) throw new Error('The app has registered no root');
  await storeTestSession(as);
  render(<Root />);
  await screen.findByRole('tab', { name: strings('for_sale') });
}

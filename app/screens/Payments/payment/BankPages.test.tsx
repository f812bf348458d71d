import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { WebView } from 'react-native-webview';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { BankPages } from './BankPages';
import { askBank, showBankPage } from './bank';

const refused = 'https://gateway.example/?status=13&response_message=over';
const page = () => screen.UNSAFE_getByType(WebView).props;

let openNewWindow = () => {};
function Windows() {
  const [count, setCount] = useState(0);
  openNewWindow = () => setCount(count + 1);
  return <BankPages key={count}>{null}</BankPages>;
}

const loadAgainAfter =
  (...events: string[]) =>
  () => {
    for (const event of events) act(() => page()[event]());
    fireEvent.press(screen.getByText(strings('retry')));
  };
const counts = { isPaid: false, message: 'over' };

test.each([
  ['counts', () => {}, counts],
  ['counts, though its page could not be reached at first', loadAgainAfter('onError'), counts],
  ['tells nothing once its page was lost', loadAgainAfter('onLoadStart', 'onError'), undefined],
  [
    'tells nothing once its page was forgotten',
    loadAgainAfter('onLoadStart', 'onRenderProcessGone'),
    undefined,
  ],
  ['tells nothing once the window was closed', () => act(() => openNewWindow()), undefined],
])('the refusal of a bank %s', async (name, happen, outcome) => {
  const url = `https://bank.example/${encodeURIComponent(name)}`;
  await draw(<Windows />, { as: 'seeker' });
  let answer: unknown;
  await act(async () => {
    answer = askBank({ bill: url, tried: url, url, amount: 10 });
    showBankPage(url);
  });
  happen();
  await act(async () => page().onNavigationStateChange({ url: refused }));
  expect(await answer).toEqual(outcome);
});

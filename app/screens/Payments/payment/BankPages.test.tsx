import { act, fireEvent, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { BankPages } from './BankPages';
import { askBank, showBankPage } from './bank';

const refused = 'https://gateway.example/?status=13&response_message=over';
const page = () => screen.UNSAFE_getByType(WebView).props;

const counts = { isPaid: false, message: 'over' };

test.each([
  ['counts', [], counts],
  ['counts, though its page could not be reached at first', ['onError'], counts],
  ['tells nothing once its page was lost', ['onLoadStart', 'onError'], undefined],
  ['tells nothing once its page was forgotten', ['onLoadStart', 'onRenderProcessGone'], undefined],
])('the refusal of a bank %s', async (name, events, outcome) => {
  const url = `https://bank.example/${encodeURIComponent(name)}`;
  await draw(<BankPages>{null}</BankPages>, { as: 'seeker' });
  let answer: unknown;
  await act(async () => {
    answer = askBank({ bill: url, tried: url, url, amount: 10 });
    showBankPage(url);
  });
  for (const event of events) act(() => page()[event]());
  if (events.length) fireEvent.press(screen.getByText(strings('retry')));
  await act(async () => page().onNavigationStateChange({ url: refused }));
  expect(await answer).toEqual(outcome);
});

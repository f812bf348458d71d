import { act, fireEvent, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { BankPages } from './BankPages';
import { askBank, showBankPage } from './bank';

const refused = 'https://gateway.example/?status=13&response_message=over';
const page = () => screen.UNSAFE_getByType(WebView).props;

test.each([
  ['counts', false, { isPaid: false, message: 'over' }],
  ['tells nothing once its page was lost and loaded anew', true, undefined],
])('the refusal of a bank %s', async (_, isLost, outcome) => {
  const url = `https://bank.example/${isLost}`;
  await draw(<BankPages>{null}</BankPages>, { as: 'seeker' });
  let answer: unknown;
  await act(async () => {
    answer = askBank({ bill: url, tried: url, url, amount: 10 });
    showBankPage(url);
  });
  if (isLost) {
    act(() => page().onRenderProcessGone());
    fireEvent.press(screen.getByText(strings('retry')));
  }
  await act(async () => page().onNavigationStateChange({ url: refused }));
  expect(await answer).toEqual(outcome);
});

import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { BankConfirmationPages } from './BankConfirmationPages';
import { loadBankPageAndWaitForOutcome, setVisibleBankPage } from './bankConfirmations';

const refusalUrl = 'https://gateway.example/?status=13&response_message=over';
const getWebViewProps = () => screen.UNSAFE_getByType(WebView).props;

let openNewWindow = () => {};
function TestWindow() {
  const [count, setCount] = useState(0);
  openNewWindow = () => setCount(count + 1);
  return <BankConfirmationPages key={count}>{null}</BankConfirmationPages>;
}

const reloadAfter =
  (...events: string[]) =>
  () => {
    for (const event of events) act(() => getWebViewProps()[event]());
    fireEvent.press(screen.getByText(strings('retry')));
  };
const refusal = { isPaid: false, message: 'over' };

test.each([
  ['counts', () => {}, refusal],
  ['counts, though its page could not be reached at first', reloadAfter('onError'), refusal],
  ['tells nothing once its page was lost', reloadAfter('onLoadStart', 'onError'), undefined],
  ['tells nothing once its page was forgotten', reloadAfter('onLoadStart', 'onRenderProcessGone'), undefined],
  ['tells nothing once the window was closed', () => act(() => openNewWindow()), undefined],
])('a refusal by the bank %s', async (name, happen, outcome) => {
  const url = `https://bank.example/${encodeURIComponent(name)}`;
  await renderWithProviders(<TestWindow />, { as: 'seeker' });
  let result: unknown;
  await act(async () => {
    result = loadBankPageAndWaitForOutcome({ paymentKey: url, attemptId: url, url, amount: 10 });
    setVisibleBankPage(url);
  });
  happen();
  await act(async () => getWebViewProps().onNavigationStateChange({ url: refusalUrl }));
  expect(await result).toEqual(outcome);
});

test('a page may open the bank’s app only while the user sees the page', async () => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const url = 'https://bank.example/app';
  await renderWithProviders(<TestWindow />, { as: 'seeker' });
  const openBankApp = () => getWebViewProps().onShouldStartLoadWithRequest({ url: 'mybank://approve' });
  await act(async () => {
    loadBankPageAndWaitForOutcome({ paymentKey: url, attemptId: url, url, amount: 10 });
  });
  openBankApp();
  expect(openUrl).not.toHaveBeenCalled();
  await act(async () => setVisibleBankPage(url));
  openBankApp();
  expect(openUrl).toHaveBeenCalledWith('mybank://approve');
});

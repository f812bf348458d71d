import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, Text, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { WebView } from '.';

const getWebViewProps = () => screen.UNSAFE_queryAllByType(NativeWebView).map(({ props }) => props);

test.each(['error', 'renderProcessGone'])(
  'replaces the page with the error view on "%s", and loads the page again on retry',
  (event) => {
    render(
      <WebView
        uri="https://bank.example"
        title="Bank"
        notLoaded={(retry) => <Text onPress={retry}>Retry</Text>}
      />,
    );
    fireEvent(screen.UNSAFE_getByType(NativeWebView), event);
    expect(getWebViewProps()).toEqual([]);
    fireEvent.press(screen.getByText('Retry'));
    expect(getWebViewProps()).toHaveLength(1);
    expect(screen.queryByText('Retry')).toBeNull();
  },
);

test.each([
  ['https://bank.example/next', true, false],
  ['tel:920000000', false, true],
  ['TarvikSA://ad/1', false, false],
  ['sms:0500000001?body=code', false, false],
  ['intent://scan/#Intent;end', false, false],
])('%s loads in the web view: %p, opens in another app: %p', (url, isInside, isOpened) => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  render(<WebView uri="https://bank.example" title="Bank" />);
  expect(getWebViewProps()[0]?.onShouldStartLoadWithRequest?.({ url } as never)).toBe(isInside);
  expect(openUrl).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});

test.each([
  ['mybank://approve/12', 'mybank://approve/12'],
  ['intent://approve/12#Intent;scheme=mybank;package=bank.example;end', 'mybank://approve/12'],
  ['intent:mybank://approve/12#Intent;package=bank.example;end', 'mybank://approve/12'],
  ['intent://ad/1#Intent;scheme=TarvikSA;end', undefined],
  ['intent:tarviksa://ad/1#Intent;end', undefined],
  ['file:///data/photo.jpg', undefined],
  ['smsto:0500000001?body=code', undefined],
])('a private page that opens %s opens %p in another app', (url, openedUrl) => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  render(<WebView uri="https://bank.example" title="Bank" canOpenOtherApps />);
  expect(getWebViewProps()[0]?.onShouldStartLoadWithRequest?.({ url } as never)).toBe(false);
  expect(openUrl.mock.calls[0]?.[0]).toBe(openedUrl);
});

test('a private page starts without cookies, unless another private page is still open', () => {
  const renderPages = (...names: string[]) => (
    <View>
      {names.map((name) => (
        <WebView key={name} uri={`https://${name}.example`} title={name} isPrivate />
      ))}
    </View>
  );
  const getIncognitoProps = () => getWebViewProps().map(({ incognito }) => incognito);
  render(renderPages('bank'));
  screen.rerender(renderPages('bank', 'identity'));
  expect(getIncognitoProps()).toEqual([true, false]);
  screen.rerender(renderPages());
  screen.rerender(renderPages('identity'));
  expect(getIncognitoProps()).toEqual([true]);
});

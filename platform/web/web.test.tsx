import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, Text, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { WebView } from '.';

const pages = () => screen.UNSAFE_queryAllByType(NativeWebView).map(({ props }) => props);

test.each(['error', 'renderProcessGone'])(
  'a page that was lost by "%s" gives way to the words of the app, and comes again',
  (event) => {
    render(
      <WebView
        uri="https://bank.example"
        title="Bank"
        notLoaded={(retry) => <Text onPress={retry}>Retry</Text>}
      />,
    );
    fireEvent(screen.UNSAFE_getByType(NativeWebView), event);
    expect(pages()).toEqual([]);
    fireEvent.press(screen.getByText('Retry'));
    expect(pages()).toHaveLength(1);
    expect(screen.queryByText('Retry')).toBeNull();
  },
);

test.each([
  ['https://bank.example/next', true, false],
  ['tel:920000000', false, true],
  ['TarvikSA://ad/1', false, false],
  ['sms:0500000001?body=code', false, false],
  ['intent://scan/#Intent;end', false, false],
])('%s: shown inside %p, opened outside %p', (url, isInside, isOpened) => {
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  render(<WebView uri="https://bank.example" title="Bank" />);
  expect(pages()[0]?.onShouldStartLoadWithRequest?.({ url } as never)).toBe(isInside);
  expect(open).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});

test('a private page finds no cookies, and takes none from one that is still open', () => {
  const open = (...names: string[]) => (
    <View>
      {names.map((name) => (
        <WebView key={name} uri={`https://${name}.example`} title={name} isPrivate />
      ))}
    </View>
  );
  const startEmpty = () => pages().map(({ incognito }) => incognito);
  render(open('bank'));
  screen.rerender(open('bank', 'identity'));
  expect(startEmpty()).toEqual([true, false]);
  screen.rerender(open());
  screen.rerender(open('identity'));
  expect(startEmpty()).toEqual([true]);
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import PagerView from 'react-native-pager-view';
import { Pager } from './Pager';

test('a page that was requested before the native pager had pages opens later', () => {
  const pages = ['a', 'b'].map((text) => <Text key={text}>{text}</Text>);
  render(<Pager pages={pages} index={0} onSwipe={jest.fn()} />);
  screen.rerender(<Pager pages={pages} index={1} onSwipe={jest.fn()} />);
  const pager = screen.UNSAFE_getByType(PagerView);
  const showPage = jest.spyOn(pager.instance, 'setPageWithoutAnimation');
  fireEvent(pager, 'pageSelected', { nativeEvent: { position: 0 } });
  expect(showPage.mock.calls).toEqual([[1]]);
});

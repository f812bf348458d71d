import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Carousel } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pause = () => act(() => jest.advanceTimersByTime(5500));

test.each([
  [true, '1 / 2'],
  [false, '2 / 2'],
])('the carousel changes slides by itself: with loop %s, the last slide is followed by %s', (loop, after) => {
  render(
    <Carousel
      data={['a', 'b']}
      width={300}
      height={100}
      loop={loop}
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  expect(screen.getByLabelText('1 / 2')).toBeTruthy();
  pause();
  expect(screen.getByLabelText('2 / 2')).toBeTruthy();
  pause();
  expect(screen.getByLabelText(after)).toBeTruthy();
});

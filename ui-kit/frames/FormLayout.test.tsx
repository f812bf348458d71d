import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, View } from 'react-native';
import { setAppCallbacks } from '../handle';
import { FormLayout } from './FormLayout';

const progress = { currentPage: 1, totalPages: 3 };
let isCurrent = true;
let pressBack: () => boolean;

beforeEach(() => {
  isCurrent = true;
  setAppCallbacks({ goBack() {}, useGetIsCurrentScreen: () => () => isCurrent });
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    pressBack = () => Boolean(handler({ type: 'hardwareBackPress', timeStamp: 0 }));
    return { remove() {} };
  });
});

test('the back button calls the latest onPrev, but only while the screen is the current one', () => {
  const steps: number[] = [];
  const form = (page: number) => (
    <FormLayout progress={progress} isScreenLoading onPrev={() => steps.push(page)} />
  );
  const { rerender } = render(form(1));
  rerender(form(2));
  act(() => expect(pressBack()).toBe(true));
  isCurrent = false;
  act(() => expect(pressBack()).toBe(false));
  expect(steps).toEqual([2]);
});

test.each([
  ['enabled, no errors', {}, true],
  ['errors', { hasErrors: true, disableNext: false }, false],
  ['disabled', { disableNext: true }, false],
])('the next button works only without errors and while enabled: %s', (_, props, works) => {
  const onNext = jest.fn();
  render(<FormLayout progress={progress} nextText="Next" onNext={onNext} {...props} />);
  fireEvent.press(screen.getByText('Next'));
  expect(onNext).toHaveBeenCalledTimes(works ? 1 : 0);
});

test('the second of two quick taps does not press the next button of the new form step', () => {
  const steps: number[] = [];
  const form = (step: number) => (
    <View>
      <FormLayout key={step} progress={progress} nextText="Next" onNext={() => steps.push(step)} />
    </View>
  );
  const now = jest.spyOn(Date, 'now');
  const tapAt = (timestamp: number) => {
    now.mockReturnValue(timestamp);
    fireEvent.press(screen.getByText('Next'), { nativeEvent: { timestamp, pageX: 300, pageY: 700 } });
  };
  const { rerender } = render(form(1));
  tapAt(1000);
  rerender(form(2));
  tapAt(1200);
  expect(steps).toEqual([1]);
  tapAt(2000);
  expect(steps).toEqual([1, 2]);
  now.mockRestore();
});

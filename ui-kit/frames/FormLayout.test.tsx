import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, View } from 'react-native';
import { setKitHandle } from '../handle';
import { FormLayout } from './FormLayout';

const progress = { currentPage: 1, totalPages: 3 };
let isCurrent = true;
let pressBack: () => boolean;

beforeEach(() => {
  isCurrent = true;
  setKitHandle({ goBack() {}, useIsCurrentScreen: () => () => isCurrent });
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    pressBack = () => Boolean(handler({ type: 'hardwareBackPress', timeStamp: 0 }));
    return { remove() {} };
  });
});

test('the back key runs the newest back step, only while the screen is on top', () => {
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
  ['nothing stands against it', {}, true],
  ['there are errors', { hasErrors: true, disableNext: false }, false],
  ['it is switched off', { disableNext: true }, false],
])('the next button when %s', (_, props, works) => {
  const onNext = jest.fn();
  render(<FormLayout progress={progress} nextText="Next" onNext={onNext} {...props} />);
  fireEvent.press(screen.getByText('Next'));
  expect(onNext).toHaveBeenCalledTimes(works ? 1 : 0);
});

test('the second of two quick taps does not press the next button of the step that has come up', () => {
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

import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { SliderTrack, TarvikSlider } from '.';

function WidthSlider({ onChange }: { onChange: (metres: number) => void }) {
  const [value, setValue] = useState(30);
  const change = (metres: number) => {
    setValue(metres);
    onChange(metres);
  };
  return <TarvikSlider title="width" value={value} minValue={5} maxValue={100} onChangeValue={change} />;
}

test('an emptied text input reports the minimum, and accepts a new number digit by digit', () => {
  const onChange = jest.fn();
  render(<WidthSlider onChange={onChange} />);
  const box = screen.getByDisplayValue('30');
  const type = (text: string) => fireEvent.changeText(box, text);
  type('');
  expect(box.props.value).toBe('');
  type('2');
  type(`${box.props.value}5`);
  type(`${box.props.value}.`);
  type(`${box.props.value}5`);
  expect(onChange.mock.calls.flat()).toEqual([5, 5, 25, 25, 25]);
  type('250');
  expect(box.props.value).toBe('100');
  type('');
  fireEvent(box, 'blur');
  expect(box.props.value).toBe('5');
});

test('reports the end of a drag, and each value that a screen reader sets without a drag', () => {
  const onEnd = jest.fn();
  render(
    <SliderTrack
      label="time"
      value={0}
      min={0}
      max={9}
      step={1}
      onChange={() => {}}
      onSlidingComplete={onEnd}
    />,
  );
  const fire = (event: string, value: number) =>
    fireEvent(screen.getByLabelText('time'), event, { nativeEvent: { value } });
  fire('change', 2);
  fire('RNCSliderSlidingStart', 2);
  fire('change', 5);
  fire('change', 6);
  fire('RNCSliderSlidingComplete', 6);
  fire('change', 7);
  expect(onEnd.mock.calls.flat()).toEqual([2, 6, 7]);
});

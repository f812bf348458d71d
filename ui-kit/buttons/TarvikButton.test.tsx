import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Dimensions } from '../theme';
import { TarvikButton } from './TarvikButton';

const bar = () => StyleSheet.flatten(screen.getByRole('button').props.style);

test('the default button is green, and containerStyle cannot change its corners', () => {
  render(<TarvikButton title="Go on" containerStyle={{ borderRadius: 180, width: 90 }} />);
  expect(bar()).toMatchObject({
    backgroundColor: '#52b44a',
    borderRadius: 8,
    minHeight: Dimensions.fieldHeight,
    width: 90,
  });
});

test.each([
  [{}, 1, 1],
  [{ disabled: true }, 0, 0.5],
  [{ loading: true }, 0, 1],
  [{ loading: true, disabled: true }, 0, 0.5],
])('with %j, the button accepts %i presses and has an opacity of %d', (state, presses, opacity) => {
  const onPress = jest.fn();
  render(<TarvikButton title="Pay" onPress={onPress} {...state} />);
  fireEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(bar().opacity ?? 1).toBe(opacity);
});

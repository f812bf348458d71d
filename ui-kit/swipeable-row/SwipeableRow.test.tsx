import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TarvikText } from '../base';
import { SwipeableRow } from '.';

test('a screen reader finds the hidden buttons as actions of the row', () => {
  const press = jest.fn();
  const remove = jest.fn();
  render(
    <SwipeableRow
      name="Huda"
      onPress={press}
      actions={[
        { label: 'Edit', color: 'secondary', onPress: jest.fn() },
        { label: 'Delete', color: 'attention', onPress: remove },
      ]}
    >
      <TarvikText>Huda</TarvikText>
    </SwipeableRow>,
  );
  // Closed, its buttons are no stops of their own.
  const [row, ...others] = screen.getAllByRole('button');
  expect(others).toEqual([]);
  const { accessibilityActions } = row?.props ?? {};
  expect(accessibilityActions).toContainEqual({ name: 'Delete', label: 'Delete' });
  act(() => {
    fireEvent(row as never, 'accessibilityAction', { nativeEvent: { actionName: 'Delete' } });
  });
  expect([remove, press].map((call) => call.mock.calls.length)).toEqual([1, 0]);
});

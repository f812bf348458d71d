import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TarvikText } from '../base';
import { SwipeableRow } from '.';

test('the row offers its hidden buttons to screen readers as accessibility actions', () => {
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
  // While the row is closed, screen readers skip its buttons.
  const [row, ...others] = screen.getAllByRole('button');
  expect(others).toEqual([]);
  const { accessibilityActions } = row?.props ?? {};
  expect(accessibilityActions).toContainEqual({ name: 'Delete', label: 'Delete' });
  act(() => {
    fireEvent(row as never, 'accessibilityAction', { nativeEvent: { actionName: 'Delete' } });
  });
  expect([remove, press].map((call) => call.mock.calls.length)).toEqual([1, 0]);
});

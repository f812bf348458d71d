import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ActionSheet } from './ActionSheet';
import { BottomDrawer } from './BottomDrawer';
import { MultiSelectOptionsDrawer } from './MultiSelectOptionsDrawer';
import { RadioOptionsDrawer } from './RadioOptionsDrawer';

const hide = () => fireEvent.press(screen.getByTestId('BottomDrawer-hide-button'));

test('a drawer renders nothing while hidden, and only its parent can close it', () => {
  const onDismiss = jest.fn();
  const onConfirm = jest.fn();
  const drawer = (visible: boolean) => (
    <BottomDrawer
      visible={visible}
      title="Sort"
      confirmText="Done"
      onConfirm={onConfirm}
      onDismiss={onDismiss}
    >
      <Text>content</Text>
    </BottomDrawer>
  );
  const { rerender } = render(drawer(false));
  expect(screen.toJSON()).toBeNull();

  rerender(drawer(true));
  fireEvent.press(screen.getByText('Done'));
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(onDismiss).not.toHaveBeenCalled();
  hide();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(screen.getByText('content')).toBeTruthy();
});

test('an action sheet calls onDismiss before it runs the pressed action', () => {
  const calls: string[] = [];
  render(
    <ActionSheet
      visible
      onDismiss={() => calls.push('dismissed')}
      items={[{ label: 'Copy', action: () => calls.push('copied') }]}
    />,
  );
  fireEvent.press(screen.getByText('Copy'));
  expect(calls).toEqual(['dismissed', 'copied']);
});

test('the radio drawer reports a choice immediately and remembers it after closing', () => {
  const onChangeValue = jest.fn();
  const onDismiss = jest.fn();
  const items = [
    { label: 'Any', value: 0 },
    { label: 'New', value: 1 },
  ];
  const drawer = (visible: boolean) => (
    <RadioOptionsDrawer visible={visible} defaultValue={0} {...{ items, onChangeValue, onDismiss }} />
  );
  const { rerender } = render(drawer(true));
  expect(screen.getByRole('radio', { name: 'Any', checked: true })).toBeTruthy();
  fireEvent.press(screen.getByText('New'));
  expect(onChangeValue.mock.calls).toEqual([[items[1]]]);
  expect(onDismiss).not.toHaveBeenCalled();
  rerender(drawer(false));
  rerender(drawer(true));
  expect(screen.getByRole('radio', { name: 'New', checked: true })).toBeTruthy();
});

test('the multi-select drawer reports all choices on dismissal, in the order of selection', () => {
  const calls: unknown[] = [];
  render(
    <MultiSelectOptionsDrawer
      visible
      title="Features"
      items={['Pool', 'Lift', 'Garden']}
      onChangeValue={(options) => calls.push(options.map(({ value }) => value))}
      onDismiss={() => calls.push('dismissed')}
    />,
  );
  for (const label of ['Garden', 'Lift', 'Pool', 'Lift']) fireEvent.press(screen.getByText(label));
  expect(calls).toEqual([]);
  hide();
  expect(calls).toEqual([['Garden', 'Pool'], 'dismissed']);
});

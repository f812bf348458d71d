import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { DialogProvider } from './DialogProvider';
import { OptionsDialog } from './OptionsDialog';
import { type DialogOptions, showDialog } from './showDialog';
import { VerticalActionsDialog } from './VerticalActionsDialog';

jest.useFakeTimers();

const show = (options: DialogOptions) => act(() => showDialog(options));
const settle = () => act(() => jest.advanceTimersByTime(1000));
const pressBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

test('a button closes the dialog before calling onPress, so that onPress can show another dialog', () => {
  render(<DialogProvider />);
  const calls: string[] = [];
  show({
    message: 'Delete?',
    onDismiss: () => calls.push('dismissed'),
    buttons: {
      positive: {
        text: 'Yes',
        onPress: () => {
          calls.push('pressed');
          showDialog({ message: 'Deleted' });
        },
      },
    },
  });
  fireEvent.press(screen.getByText('Yes'));
  settle();
  expect(calls).toEqual(['dismissed', 'pressed']);
  expect(screen.getByText('Deleted')).toBeTruthy();
});

test('the back button closes a dialog only if it is cancelable', () => {
  render(<DialogProvider />);
  const onDismiss = jest.fn();
  show({ message: 'Wait', onDismiss });
  pressBack();
  settle();
  expect(screen.getByText('Wait')).toBeTruthy();

  show({ message: 'Leave?', onDismiss, cancelable: true });
  pressBack();
  // The dialog must disappear immediately, so that the next press reaches the screen below.
  expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a dialog shows only the given buttons', () => {
  render(<DialogProvider />);
  show({ message: 'Update', cancelable: true, buttons: { positive: { text: 'Ok' } } });
  expect(screen.getByRole('button', { name: 'Ok' })).toBe(screen.getByRole('button'));
});

test.each([
  [{ title: 'Title', message: 'Message' }, 'Message'],
  [{ title: 'Title' }, 'Title'],
  [{ title: 'Title', message: '' }, ''],
])('a dialog with %j shows "%s"', (options, text) => {
  render(<DialogProvider />);
  show(options);
  expect(screen.queryByText('Title') !== null).toBe(text === 'Title');
  expect(screen.queryByText('Message') !== null).toBe(text === 'Message');
});

test('an actions dialog calls onDismiss before it runs the pressed action', () => {
  const calls: string[] = [];
  render(
    <VerticalActionsDialog
      visible
      onDismiss={() => calls.push('dismissed')}
      actions={[{ label: 'Edit', action: () => calls.push('edited') }]}
    />,
  );
  fireEvent.press(screen.getByText('Edit'));
  expect(calls).toEqual(['dismissed', 'edited']);
});

test.each([
  ['closes an actions dialog without actions', [], 1],
  ['does not close an actions dialog with actions', [{ label: 'Edit', action: () => undefined }], 0],
])('the back button %s', (_, actions, callCount) => {
  const onDismiss = jest.fn();
  render(<VerticalActionsDialog visible onDismiss={onDismiss} actions={actions} />);
  pressBack();
  expect(onDismiss).toHaveBeenCalledTimes(callCount);
});

test('an options dialog reports the pressed option before it calls onDismiss', () => {
  const calls: unknown[] = [];
  render(
    <OptionsDialog
      visible
      items={[{ label: 'None', value: 0 }]}
      onChangeSelection={(option) => calls.push(option.value)}
      onDismiss={() => calls.push('dismissed')}
    />,
  );
  fireEvent.press(screen.getByText('None'));
  expect(calls).toEqual([0, 'dismissed']);
});

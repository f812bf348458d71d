import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { TarvikCalendar } from '../calendar';
import { TarvikCheckbox, TarvikNumberOptions, TarvikSwitch, TarvikTagsGroup } from '../choice';
import { DatePicker } from '../date-picker';
import { TarvikDropdown } from '../dropdown';
import { SingleImagePicker } from '../image-picker';
import { TarvikNumberInput } from '../number-input';
import { OTPInput } from '../otp';
import { TarvikRatingInput } from '../rating';
import { TarvikTextInput } from '../text-input';
import { BaseTarvikPressable } from './BaseTarvikPressable';
import { FieldLock } from './fieldLock';

const items = [
  { label: 'north', value: 1 },
  { label: 'south', value: 2 },
];
const press = (role: string, name?: string) => () =>
  fireEvent.press(screen.getByRole(role as 'button', { name }));
const type = () => fireEvent.changeText(screen.getByLabelText('field'), '7');
const open = press('button', 'field');
const confirm = () => fireEvent.press(screen.getByText(/ok|موافق/i));

type Change = () => void;
const title = 'field';

test.each<[string, (change: Change) => ReactElement, change: () => void, open?: () => void]>([
  ['a text input', (change) => <TarvikTextInput title={title} onChangeText={change} />, type],
  ['a code input', (change) => <OTPInput title={title} onChangeValue={change} />, type],
  ['a switch', (change) => <TarvikSwitch title={title} onValueChange={change} />, press('switch')],
  [
    'a checkbox',
    (change) => <TarvikCheckbox onValueChange={change}>{title}</TarvikCheckbox>,
    () => fireEvent.press(screen.getByText(title)),
  ],
  [
    'a button',
    (change) => <BaseTarvikPressable accessibilityLabel={title} onPress={change} />,
    press('button'),
  ],
  [
    'a tag',
    (change) => <TarvikTagsGroup items={items} onChangeSelection={change} />,
    press('button', 'south'),
  ],
  ['a number option', (change) => <TarvikNumberOptions onChangeValue={change} />, press('radio', '3')],
  ['a stepper', (change) => <TarvikNumberInput onChangeValue={change} />, press('button', 'Increase')],
  ['a star rating', (change) => <TarvikRatingInput onChange={change} />, press('radio', 'Star 4')],
  [
    'a calendar day',
    (change) => <TarvikCalendar initialDate="2026-03-14" onDayPress={change} />,
    press('button', '20 March 2026'),
  ],
  [
    'an image picker',
    (change) => <SingleImagePicker imageUri="file://deed.jpg" onDeletePress={change} />,
    press('button', 'Delete'),
  ],
  [
    'a dropdown with an open drawer',
    (change) => <TarvikDropdown title={title} items={items} onChangeValue={change} />,
    confirm,
    open,
  ],
  [
    'a date picker with an open drawer',
    (change) => <DatePicker title={title} onChangeValue={change} />,
    confirm,
    open,
  ],
])('a locked field ignores changes: %s', (_, renderField, change, openFirst) => {
  const onChange = jest.fn();
  const field = (isLocked: boolean) => <FieldLock isLocked={isLocked}>{renderField(onChange)}</FieldLock>;
  render(field(false));
  openFirst?.();
  onChange.mockClear();

  screen.rerender(field(true));
  change();
  expect(onChange).not.toHaveBeenCalled();
  screen.rerender(field(false));
  change();
  expect(onChange).toHaveBeenCalled();
});

test('an open drawer of a locked field can still be closed', () => {
  const field = (isLocked: boolean) => (
    <FieldLock isLocked={isLocked}>
      <TarvikDropdown title={title} items={items} />
    </FieldLock>
  );
  render(field(false));
  open();
  screen.rerender(field(true));
  fireEvent.press(screen.getByTestId('BottomDrawer-hide-button'));
  expect(screen.queryByRole('slider')).toBeNull();
});

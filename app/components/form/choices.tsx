import type { ComponentProps } from 'react';
import { strings } from '@/app/texts';
import {
  type FieldOption,
  TarvikButtonsGroup,
  TarvikCheckbox,
  TarvikDropdown,
  TarvikNumberInput,
  TarvikRadioButton,
  TarvikSwitch,
  WithError,
} from '@/ui-kit';
import { type BoundChoice, bind } from './bind';
import type { Held } from './FormField';

/** One of a few, side by side. */
export const FormButtonsGroup = bind(
  TarvikButtonsGroup,
  ({ value, change, errorMessage }: Held<unknown>) => ({
    value: value as string,
    onChangeSelection: (option) => change(option.value),
    errorMessage,
  }),
) as BoundChoice<ComponentProps<typeof TarvikButtonsGroup>>;

type DropdownProps = ComponentProps<typeof TarvikDropdown>;

const DropdownControl = (props: DropdownProps) => (
  <TarvikDropdown placeholder={strings('choose')} {...props} />
);

/** One of many, in a drawer. */
export const FormDropdown = bind(DropdownControl, ({ value, change, errorMessage }: Held<unknown>) => ({
  value: value as string,
  onChangeValue: (option) => change(option.value),
  errorMessage,
})) as BoundChoice<DropdownProps>;

interface RadioListProps {
  items: readonly FieldOption<string>[];
  value?: string;
  onChangeValue: (value: string) => void;
  errorMessage?: string;
  /** The control that draws each option, a radio button by default. */
  as?: typeof TarvikRadioButton;
}

const RadioList = ({
  items,
  value,
  onChangeValue,
  errorMessage,
  as: Row = TarvikRadioButton,
}: RadioListProps) => (
  <WithError errorMessage={errorMessage}>
    {items.map((item) => (
      <Row
        key={item.value}
        value={item.value === value}
        errorMessage={errorMessage}
        onValueChange={() => onChangeValue(item.value)}
      >
        {item.label}
      </Row>
    ))}
  </WithError>
);

/** One of several lines. */
export const FormRadioList = bind(RadioList, ({ value, change, errorMessage }: Held<string>) => ({
  value,
  onChangeValue: change,
  errorMessage,
})) as BoundChoice<RadioListProps>;

export const FormSwitch = bind(TarvikSwitch, ({ value, change, errorMessage }: Held<boolean>) => ({
  value,
  onValueChange: change,
  errorMessage,
}));

const CheckboxControl = (props: ComponentProps<typeof TarvikCheckbox>) => (
  <WithError errorMessage={props.errorMessage}>
    <TarvikCheckbox {...props} />
  </WithError>
);

export const FormCheckbox = bind(CheckboxControl, ({ value, change, errorMessage }: Held<boolean>) => ({
  value,
  onValueChange: change,
  errorMessage,
}));

/** A whole number that goes up and down by presses. */
export const FormNumberInput = bind(TarvikNumberInput, ({ value, change, errorMessage }: Held<number>) => ({
  value,
  // The control also reports the number that it was given.
  onChangeValue: (next) => next !== value && change(next),
  errorMessage,
}));

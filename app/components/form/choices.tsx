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
import { createFormField, type FormChoiceComponent } from './createFormField';
import type { FieldBinding } from './FormField';

/** Form field with a few options as buttons, side by side. */
export const FormButtonsGroup = createFormField(
  TarvikButtonsGroup,
  ({ value, setFieldValue, errorMessage }: FieldBinding<unknown>) => ({
    value: value as string,
    onChangeSelection: (option) => setFieldValue(option.value),
    errorMessage,
  }),
) as FormChoiceComponent<ComponentProps<typeof TarvikButtonsGroup>>;

type DropdownProps = ComponentProps<typeof TarvikDropdown>;

const DropdownControl = (props: DropdownProps) => (
  <TarvikDropdown placeholder={strings('choose')} {...props} />
);

/** Form field with many options, listed in a drawer. */
export const FormDropdown = createFormField(
  DropdownControl,
  ({ value, setFieldValue, errorMessage }: FieldBinding<unknown>) => ({
    value: value as string,
    onChangeValue: (option) => setFieldValue(option.value),
    errorMessage,
  }),
) as FormChoiceComponent<DropdownProps>;

interface RadioListProps {
  items: readonly FieldOption<string>[];
  value?: string;
  onChangeValue: (value: string) => void;
  errorMessage?: string;
  /** The component for each option, by default a radio button. */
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
      <Row key={item.value} value={item.value === value} onValueChange={() => onChangeValue(item.value)}>
        {item.label}
      </Row>
    ))}
  </WithError>
);

/** Form field with options as a list of radio buttons. */
export const FormRadioList = createFormField(
  RadioList,
  ({ value, setFieldValue, errorMessage }: FieldBinding<string>) => ({
    value,
    onChangeValue: setFieldValue,
    errorMessage,
  }),
) as FormChoiceComponent<RadioListProps>;

export const FormSwitch = createFormField(
  TarvikSwitch,
  ({ value, setFieldValue, errorMessage }: FieldBinding<boolean>) => ({
    value,
    onValueChange: setFieldValue,
    errorMessage,
  }),
);

const CheckboxControl = ({
  errorMessage,
  ...props
}: ComponentProps<typeof TarvikCheckbox> & { errorMessage?: string }) => (
  <WithError errorMessage={errorMessage}>
    <TarvikCheckbox {...props} />
  </WithError>
);

export const FormCheckbox = createFormField(
  CheckboxControl,
  ({ value, setFieldValue, errorMessage }: FieldBinding<boolean>) => ({
    value,
    onValueChange: setFieldValue,
    errorMessage,
  }),
);

/** Form field for a whole number, with buttons to increase and decrease the number. */
export const FormNumberInput = createFormField(
  TarvikNumberInput,
  ({ value, setFieldValue, errorMessage }: FieldBinding<number>) => ({
    value,
    // The control also reports its initial value. Ignore this call, because the user hasn't changed anything.
    onChangeValue: (next) => next !== value && setFieldValue(next),
    errorMessage,
  }),
);

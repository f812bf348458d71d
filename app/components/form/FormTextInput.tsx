import type { ComponentType } from 'react';
import type { FieldPath, FieldPathValue, FieldValues } from 'react-hook-form';
import { readNumber } from '@/app/core/helpers';
import { TarvikTextInput, type TarvikTextInputProps } from '@/ui-kit';
import { type FieldProps, FormField, type NameOf } from './FormField';

type Bound = 'value' | 'onChangeText' | 'errorMessage' | 'containerStyle' | 'ref' | 'nextInputRef';

interface EntryProps<Values extends FieldValues, Name extends FieldPath<Values>>
  extends FieldProps<Values, Name>,
    Omit<TarvikTextInputProps, Bound> {
  /** The control to draw in place of the plain text field. */
  as?: ComponentType<TarvikTextInputProps>;
}

interface ReaderProps<Value> {
  /** What is kept of a typed text. */
  read: (text: string) => Value;
}

function FormEntry<Values extends FieldValues, Name extends FieldPath<Values>>({
  form,
  name,
  check,
  hidden,
  containerStyle,
  as: Input = TarvikTextInput,
  read,
  onBlur,
  ...props
}: EntryProps<Values, Name> & ReaderProps<FieldPathValue<Values, Name>>) {
  const goOn = {
    returnKeyType: 'next',
    onSubmitEditing: () => form.spots.goOn(name),
  } as const;
  return (
    <FormField {...{ form, name, check, hidden, containerStyle }}>
      {({ value, change, leave, input, errorMessage }) => (
        <Input
          {...(!props.multiline && goOn)}
          {...props}
          ref={input}
          value={String(value ?? '')}
          onChangeText={(text) => change(read(text))}
          onBlur={(event) => {
            leave();
            onBlur?.(event);
          }}
          errorMessage={errorMessage}
        />
      )}
    </FormField>
  );
}

/** Enter leads to the next field, unless `onSubmitEditing` says what else it does. */
export function FormTextInput<Values extends FieldValues, Name extends NameOf<Values, string>>(
  props: EntryProps<Values, Name> & Partial<ReaderProps<string>>,
) {
  const { read = (text) => text } = props;
  return <FormEntry {...props} read={read as (text: string) => FieldPathValue<Values, Name>} />;
}

/** Whole numbers in groups of three. An empty field holds nothing, not 0. */
export function FormAmountInput<Values extends FieldValues, Name extends NameOf<Values, number | undefined>>(
  props: EntryProps<Values, Name>,
) {
  const read = readNumber as (text: string) => FieldPathValue<Values, Name>;
  return <FormEntry isCurrency keyboardType="numeric" {...props} read={read} />;
}

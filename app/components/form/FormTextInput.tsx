import type { ComponentType } from 'react';
import type { FieldPath, FieldPathValue, FieldValues } from 'react-hook-form';
import { parseNumberInput } from '@/app/core/helpers';
import { TarvikTextInput, type TarvikTextInputProps } from '@/ui-kit';
import { type FieldNameFor, type FieldProps, FormField } from './FormField';

type BoundProps = 'value' | 'onChangeText' | 'errorMessage' | 'containerStyle' | 'ref' | 'nextInputRef';

interface FormInputProps<Values extends FieldValues, Name extends FieldPath<Values>>
  extends FieldProps<Values, Name>,
    Omit<TarvikTextInputProps, BoundProps> {
  /** The input component, by default `TarvikTextInput`. */
  as?: ComponentType<TarvikTextInputProps>;
}

interface ParserProps<Value> {
  /** Converts the entered text into the value of the field. */
  parse: (text: string) => Value;
}

function FormInput<Values extends FieldValues, Name extends FieldPath<Values>>({
  form,
  name,
  check,
  hidden,
  containerStyle,
  as: Input = TarvikTextInput,
  parse,
  onBlur,
  ...props
}: FormInputProps<Values, Name> & ParserProps<FieldPathValue<Values, Name>>) {
  const focusNextOnSubmit = {
    returnKeyType: 'next',
    onSubmitEditing: () => form.fieldRegistry.focusNext(name),
  } as const;
  return (
    <FormField {...{ form, name, check, hidden, containerStyle }}>
      {({ value, setFieldValue, handleBlur, input, errorMessage }) => (
        <Input
          {...(!props.multiline && focusNextOnSubmit)}
          {...props}
          ref={input}
          value={String(value ?? '')}
          onChangeText={(text) => setFieldValue(parse(text))}
          onBlur={(event) => {
            handleBlur();
            onBlur?.(event);
          }}
          errorMessage={errorMessage}
        />
      )}
    </FormField>
  );
}

// Keyboards add a space after a suggested email address.
const removeSpaces = (text: string) => text.replace(/\s/g, '');
const keepText = (text: string) => text;

/** Text field of a form. The Enter key focuses the next text field, unless `onSubmitEditing` is set. */
export function FormTextInput<Values extends FieldValues, Name extends FieldNameFor<Values, string>>(
  props: FormInputProps<Values, Name> & Partial<ParserProps<string>>,
) {
  const { parse = props.keyboardType === 'email-address' ? removeSpaces : keepText } = props;
  return <FormInput {...props} parse={parse as (text: string) => FieldPathValue<Values, Name>} />;
}

/**
 * Form field for whole numbers, shown with thousands separators. The value of an empty field is undefined,
 * not 0.
 */
export function FormAmountInput<
  Values extends FieldValues,
  Name extends FieldNameFor<Values, number | undefined>,
>(props: FormInputProps<Values, Name>) {
  const parse = parseNumberInput as (text: string) => FieldPathValue<Values, Name>;
  return <FormInput isCurrency keyboardType="numeric" {...props} parse={parse} />;
}

import { type ReactNode, type RefObject, useRef } from 'react';
import {
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
  useController,
  useWatch,
} from 'react-hook-form';
import type { StyleProp, TextInput, ViewStyle } from 'react-native';
import { FieldLock } from '@/ui-kit';
import { FieldAnchor } from './FieldAnchor';
import type { Form } from './useForm';

/**
 * Checks the value of a form field. Returns an error message, or undefined or false if the value is valid.
 */
export type FieldCheck<Value, Values> = (value: Value, values: Values) => string | undefined | false;

/** The names of all form fields that can contain a value of the type `Value`. */
export type FieldNameFor<Values extends FieldValues, Value> = {
  [Name in FieldPath<Values>]: [Value] extends [FieldPathValue<Values, Name>] ? Name : never;
}[FieldPath<Values>];

export interface FieldProps<Values extends FieldValues, Name extends FieldPath<Values>> {
  form: Form<Values>;
  name: Name;
  /** Validates the value. With several checks, the first error message is shown. */
  check?:
    | FieldCheck<FieldPathValue<Values, Name>, Values>
    | FieldCheck<FieldPathValue<Values, Name>, Values>[];
  /**
   * Hides the field and leaves its value out of the submitted data. The field gets its value back when it is
   * shown again. Note that a field that is just not rendered is still submitted.
   */
  hidden?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export interface FieldBinding<Value> {
  value: Value;
  setFieldValue: (value: Value) => void;
  errorMessage?: string;
  handleBlur: () => void;
  /** The text input that gets the focus, if the control has one. */
  input: RefObject<TextInput | null>;
}

interface FormFieldProps<Values extends FieldValues, Name extends FieldPath<Values>>
  extends FieldProps<Values, Name> {
  children: (binding: FieldBinding<FieldPathValue<Values, Name>>) => ReactNode;
}

/** Connects a control to a field of the form. */
export function FormField<Values extends FieldValues, Name extends FieldPath<Values>>({
  form,
  name,
  check = [],
  hidden,
  containerStyle,
  children,
}: FormFieldProps<Values, Name>) {
  const input = useRef<TextInput>(null);
  const { field, fieldState } = useController({
    control: form.control,
    name,
    disabled: hidden,
    rules: {
      validate: (value, values) => {
        if (form.uploads.getPendingUpload(name)) return undefined;
        for (const validate of [check].flat()) {
          const message = validate(value, values);
          if (message) return message;
        }
      },
    },
  });
  // Don't use `field.value`: for an empty field, it contains the default value again.
  const value = useWatch({ control: form.control, name });

  if (hidden) return null;
  return (
    <FieldAnchor registry={form.fieldRegistry} name={name} input={input} style={containerStyle}>
      <FieldLock isLocked={form.isSending}>
        {children({
          value,
          setFieldValue: field.onChange,
          handleBlur: field.onBlur,
          errorMessage: fieldState.error?.message,
          input,
        })}
      </FieldLock>
    </FieldAnchor>
  );
}

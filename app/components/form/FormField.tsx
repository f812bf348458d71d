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
import { FieldSpot } from './FieldSpot';
import type { Form } from './useForm';

/** What to say about a value, if there is anything to say. */
export type Check<Value, Values> = (value: Value, values: Values) => string | undefined | false;

/** The fields that can hold whatever a control reports. */
export type NameOf<Values extends FieldValues, Reported> = {
  [Name in FieldPath<Values>]: [Reported] extends [FieldPathValue<Values, Name>] ? Name : never;
}[FieldPath<Values>];

export interface FieldProps<Values extends FieldValues, Name extends FieldPath<Values>> {
  form: Form<Values>;
  name: Name;
  /** Several are asked in turn, until one has something to say. */
  check?: Check<FieldPathValue<Values, Name>, Values> | Check<FieldPathValue<Values, Name>, Values>[];
  /**
   * Takes the field off the screen and its value out of what is submitted; it is there again with
   * the field. The value of a field that is simply not drawn is submitted all the same.
   */
  hidden?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export interface Held<Value> {
  value: Value;
  change: (value: Value) => void;
  errorMessage?: string;
  leave: () => void;
  /** For a control that is typed in: the input that takes the focus. */
  input: RefObject<TextInput | null>;
}

interface FormFieldProps<Values extends FieldValues, Name extends FieldPath<Values>>
  extends FieldProps<Values, Name> {
  children: (held: Held<FieldPathValue<Values, Name>>) => ReactNode;
}

/** Binds any control to a field of the form. */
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
        if (form.uploads.runningOf(name)) return undefined;
        for (const ask of [check].flat()) {
          const message = ask(value, values);
          if (message) return message;
        }
      },
    },
  });
  // The controller's own value is the default again as soon as a field holds nothing.
  const value = useWatch({ control: form.control, name });

  if (hidden) return null;
  return (
    <FieldSpot spots={form.spots} name={name} input={input} style={containerStyle}>
      <FieldLock isLocked={form.isSending}>
        {children({
          value,
          change: field.onChange,
          leave: field.onBlur,
          errorMessage: fieldState.error?.message,
          input,
        })}
      </FieldLock>
    </FieldSpot>
  );
}

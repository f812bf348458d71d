import type { ComponentType, ReactNode } from 'react';
import type { FieldPath, FieldPathValue, FieldValues } from 'react-hook-form';
import { type FieldBinding, type FieldNameFor, type FieldProps, FormField } from './FormField';

type UnconnectedProps<Props, ConnectedProp> = Omit<
  Props,
  keyof FieldProps<FieldValues, string> | (ConnectedProp & string)
>;

/**
 * The type of a form field component. TypeScript accepts only a `name` whose value has the right type for the
 * control. For example, a switch can't edit a text.
 */
type FormControlComponent<Props, ConnectedProp, Value> = <
  Values extends FieldValues,
  Name extends FieldNameFor<Values, Value>,
>(
  props: FieldProps<Values, Name> & UnconnectedProps<Props, ConnectedProp>,
) => ReactNode;

/** The type of a form field component with options. Each option must be a valid value of the field. */
export type FormChoiceComponent<Props> = <Values extends FieldValues, Name extends FieldPath<Values>>(
  props: FieldProps<Values, Name> &
    UnconnectedProps<Props, 'items' | 'value' | 'errorMessage' | 'onChangeValue' | 'onChangeSelection'> & {
      items: readonly { label: string; value: NonNullable<FieldPathValue<Values, Name>> }[];
    },
) => ReactNode;

/**
 * Turns a UI control into a form field. `connect` receives the field's value and change handler, and returns
 * the control's props for them.
 */
export function createFormField<Value, Props, ConnectedProp extends keyof Props>(
  Control: ComponentType<Props>,
  connect: (binding: FieldBinding<Value>) => Pick<Props, ConnectedProp>,
) {
  function FormControl<Values extends FieldValues, Name extends FieldPath<Values>>({
    form,
    name,
    check,
    hidden,
    containerStyle,
    ...props
  }: FieldProps<Values, Name>) {
    return (
      <FormField {...{ form, name, check, hidden, containerStyle }}>
        {(binding) => <Control {...(props as Props)} {...connect(binding as FieldBinding<Value>)} />}
      </FormField>
    );
  }
  return FormControl as unknown as FormControlComponent<Props, ConnectedProp, Value>;
}

import type { ComponentType, ReactNode } from 'react';
import type { FieldPath, FieldPathValue, FieldValues } from 'react-hook-form';
import { type FieldProps, FormField, type Held, type NameOf } from './FormField';

type Rest<Props, Taken> = Omit<Props, keyof FieldProps<FieldValues, string> | (Taken & string)>;

/** A control of the kit under the name of a field that can hold what it reports. */
type Bound<Props, Taken, Reported> = <Values extends FieldValues, Name extends NameOf<Values, Reported>>(
  props: FieldProps<Values, Name> & Rest<Props, Taken>,
) => ReactNode;

/** The same for a choice: each of its options is a value of the field. */
export type BoundChoice<Props> = <Values extends FieldValues, Name extends FieldPath<Values>>(
  props: FieldProps<Values, Name> &
    Rest<Props, 'items' | 'value' | 'errorMessage' | 'onChangeValue' | 'onChangeSelection'> & {
      items: readonly { label: string; value: NonNullable<FieldPathValue<Values, Name>> }[];
    },
) => ReactNode;

/** Makes a control into a field of forms: `connect` gives it the value and takes what it reports. */
export function bind<Reported, Props, Taken extends keyof Props>(
  Control: ComponentType<Props>,
  connect: (held: Held<Reported>) => Pick<Props, Taken>,
) {
  function BoundControl<Values extends FieldValues, Name extends FieldPath<Values>>({
    form,
    name,
    check,
    hidden,
    containerStyle,
    ...props
  }: FieldProps<Values, Name>) {
    return (
      <FormField {...{ form, name, check, hidden, containerStyle }}>
        {(held) => <Control {...(props as Props)} {...connect(held as Held<Reported>)} />}
      </FormField>
    );
  }
  return BoundControl as unknown as Bound<Props, Taken, Reported>;
}

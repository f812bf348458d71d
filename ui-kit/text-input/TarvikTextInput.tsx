import type { FieldProps } from '../fields';
import { SideBySideField, StackedField } from '../fields';
import { colors } from '../theme';
import { InternalTextInput, type InternalTextInputProps } from './InternalTextInput';

export interface TarvikTextInputProps extends InternalTextInputProps, FieldProps {
  /** "horizontal" puts the title beside the input. */
  type?: string;
}

export function TarvikTextInput({
  type,
  title,
  icon,
  containerStyle,
  value = '',
  ...input
}: TarvikTextInputProps) {
  const isReadOnly = input.editable === false && !input.disabled;
  const Field = type === 'horizontal' ? SideBySideField : StackedField;
  return (
    <Field
      title={title}
      icon={icon}
      containerStyle={containerStyle}
      disabled={input.disabled}
      errorMessage={input.errorMessage}
      showErrorMessage={input.showErrorMessage}
      forceRtlStorybook={input.forceRtlStorybook}
    >
      <InternalTextInput
        accessibilityLabel={title || input.placeholder}
        {...(isReadOnly && { background: 'gray', customTextInputStyle: { color: colors.GRAY_05 } })}
        {...input}
        value={value}
      />
    </Field>
  );
}

import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlainPressable, TarvikText, TextIdContext } from '../base';
import { getStorybookRtl } from '../theme';
import { InternalCheckbox } from './InternalCheckbox';
import { InternalRadioButton } from './InternalRadioButton';
import type { SelectableProps } from './TarvikBaseSelectable';

export interface SelectableRowProps extends Omit<SelectableProps, 'accessibilityLabelledBy'> {
  children?: ReactNode;
  forceRtlStorybook?: boolean;
}

interface InternalSelectableProps extends SelectableRowProps {
  selectableType: 'checkbox' | 'radio';
}

export function InternalSelectable({
  selectableType,
  children,
  forceRtlStorybook,
  ...props
}: InternalSelectableProps) {
  const { value, onValueChange, disabled, containerStyle } = props;
  const labelId = useId();
  const Box = selectableType === 'checkbox' ? InternalCheckbox : InternalRadioButton;
  return (
    <View
      style={[styles.row, getStorybookRtl(forceRtlStorybook), disabled && styles.disabled, containerStyle]}
    >
      <Box {...props} accessibilityLabelledBy={labelId} />
      <PlainPressable
        // Hidden from screen readers, because they already read this text with the checkbox or radio button.
        accessible={false}
        tabIndex={-1}
        disabled={disabled}
        onPress={() => onValueChange?.(!value)}
        style={styles.label}
      >
        <TextIdContext value={props.accessibilityLabel ? undefined : labelId}>
          {typeof children === 'string' ? <TarvikText>{children}</TarvikText> : children}
        </TextIdContext>
      </PlainPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-between' },
  disabled: { opacity: 0.5 },
  label: { flex: 1, marginHorizontal: 5 },
});

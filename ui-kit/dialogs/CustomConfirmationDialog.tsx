import { StyleSheet, View } from 'react-native';
import { BaseTarvikPressable, TarvikText } from '../base';
import { colors, getStorybookRtl, rounded, step } from '../theme';
import { TarvikModal, type TarvikModalProps } from './TarvikModal';

export interface CustomConfirmationDialogProps extends TarvikModalProps {
  neutralText?: string;
  /** Without it the neutral button dismisses. */
  onNeutral?: () => void;
  positiveText?: string;
  onPositive?: () => void;
  positiveDisabled?: boolean;
  negativeText?: string;
  onNegative?: () => void;
  forceRtlStorybook?: boolean;
}

/** The buttons of this dialog leave closing to whoever shows it. */
export function CustomConfirmationDialog({
  children,
  neutralText,
  onNeutral,
  positiveText,
  onPositive,
  positiveDisabled,
  negativeText,
  onNegative,
  forceRtlStorybook,
  ...modal
}: CustomConfirmationDialogProps) {
  const idOf = (button: string) => (modal.testID ? `${modal.testID}-${button}` : undefined);
  return (
    <TarvikModal {...modal} onDismiss={modal.onDismiss ?? onNeutral}>
      {children}
      <View style={[styles.buttons, getStorybookRtl(forceRtlStorybook)]}>
        <DialogButton
          text={neutralText}
          color={colors.GRAY_05}
          onPress={onNeutral ?? modal.onDismiss}
          testID={idOf('neutral')}
        />
        <DialogButton
          text={positiveText}
          color={colors.PRIMARY}
          onPress={onPositive}
          disabled={positiveDisabled}
          testID={idOf('positive')}
        />
        <DialogButton text={negativeText} color={colors.RED} onPress={onNegative} testID={idOf('negative')} />
      </View>
    </TarvikModal>
  );
}

interface DialogButtonProps {
  /** Without one there is no button. */
  text?: string;
  color: string;
  onPress?: () => void;
  disabled?: boolean;
  testID?: string;
}

function DialogButton({ text, color, onPress, disabled, testID }: DialogButtonProps) {
  if (!text) return null;
  return (
    <BaseTarvikPressable
      testID={testID}
      accessibilityLabel={text}
      disabled={disabled}
      onPress={onPress}
      containerStyle={[rounded.xs, disabled && styles.disabled]}
      style={styles.button}
    >
      <TarvikText fontWeight="regular" color={color}>
        {text}
      </TarvikText>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  buttons: { flexWrap: 'wrap', gap: step(2), justifyContent: 'flex-end', marginTop: step(4) },
  button: { padding: step(2) },
  disabled: { opacity: 0.5 },
});

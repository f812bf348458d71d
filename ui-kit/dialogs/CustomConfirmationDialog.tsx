import { StyleSheet, View } from 'react-native';
import { BaseTarvikPressable, TarvikText } from '../base';
import { colors, getStorybookRtl, rounded, step } from '../theme';
import { TarvikModal, type TarvikModalProps } from './TarvikModal';

export interface CustomConfirmationDialogProps extends TarvikModalProps {
  neutralText?: string;
  /** Defaults to `onDismiss`. */
  onNeutral?: () => void;
  positiveText?: string;
  onPositive?: () => void;
  positiveDisabled?: boolean;
  negativeText?: string;
  onNegative?: () => void;
  forceRtlStorybook?: boolean;
}

/** Dialog with up to three buttons. Pressing a button doesn't close the dialog: the parent must do that. */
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
  const getButtonTestID = (button: string) => (modal.testID ? `${modal.testID}-${button}` : undefined);
  return (
    <TarvikModal {...modal} onDismiss={modal.onDismiss ?? onNeutral}>
      {children}
      <View style={[styles.buttons, getStorybookRtl(forceRtlStorybook)]}>
        <DialogButton
          text={neutralText}
          color={colors.GRAY_05}
          onPress={onNeutral ?? modal.onDismiss}
          testID={getButtonTestID('neutral')}
        />
        <DialogButton
          text={positiveText}
          color={colors.PRIMARY}
          onPress={onPositive}
          disabled={positiveDisabled}
          testID={getButtonTestID('positive')}
        />
        <DialogButton
          text={negativeText}
          color={colors.RED}
          onPress={onNegative}
          testID={getButtonTestID('negative')}
        />
      </View>
    </TarvikModal>
  );
}

interface DialogButtonProps {
  /** Without a text, the button isn't shown. */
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

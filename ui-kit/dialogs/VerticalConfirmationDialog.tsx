import { colors } from '../theme';
import { StackedButton } from './StackedButton';
import { VerticalDialog, type VerticalDialogProps } from './VerticalDialog';

interface VerticalConfirmationDialogProps extends Omit<VerticalDialogProps, 'children'> {
  positiveText?: string;
  onPositive?: () => void;
  positiveDisabled?: boolean;
  neutralText?: string;
}

export function VerticalConfirmationDialog({
  positiveText,
  onPositive,
  positiveDisabled,
  neutralText,
  ...dialog
}: VerticalConfirmationDialogProps) {
  return (
    <VerticalDialog {...dialog}>
      <StackedButton
        text={positiveText}
        color={colors.PRIMARY}
        onPress={onPositive}
        disabled={positiveDisabled}
      />
      <StackedButton text={neutralText} color={colors.GRAY_05} onPress={dialog.onDismiss} />
    </VerticalDialog>
  );
}

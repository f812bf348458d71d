import { TarvikText } from '../base';
import { colors } from '../theme';
import { CustomConfirmationDialog, type CustomConfirmationDialogProps } from './CustomConfirmationDialog';

interface ConfirmationDialogProps extends Omit<CustomConfirmationDialogProps, 'children'> {
  title?: string;
}

export function ConfirmationDialog({ title, ...dialog }: ConfirmationDialogProps) {
  return (
    <CustomConfirmationDialog accessibilityLabel={title} {...dialog}>
      <TarvikText color={colors.GRAY_05}>{title}</TarvikText>
    </CustomConfirmationDialog>
  );
}

import { colors } from '../theme';
import { StackedButton } from './StackedButton';
import { VerticalDialog, type VerticalDialogProps } from './VerticalDialog';

interface VerticalActionsDialogProps extends Omit<VerticalDialogProps, 'children'> {
  /** The labels must be unique, because they are the React keys of the buttons. */
  actions: { label: string; action: () => void }[];
  lastIsNeutral?: boolean;
}

/**
 * Dialog with a list of actions. Pressing an action first closes the dialog, then runs the action. Without
 * actions, the dialog is always dismissable, because the user couldn't close it otherwise.
 */
export function VerticalActionsDialog({ actions, lastIsNeutral, ...dialog }: VerticalActionsDialogProps) {
  return (
    <VerticalDialog {...dialog} dismissable={dialog.dismissable || !actions.length}>
      {actions.map(({ label, action }, index) => (
        <StackedButton
          key={label}
          text={label}
          fitOnOneLine
          color={lastIsNeutral && index === actions.length - 1 ? colors.GRAY_05 : colors.PRIMARY}
          onPress={() => {
            dialog.onDismiss?.();
            action();
          }}
        />
      ))}
    </VerticalDialog>
  );
}

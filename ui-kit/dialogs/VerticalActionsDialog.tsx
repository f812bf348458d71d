import { colors } from '../theme';
import { StackedButton } from './StackedButton';
import { VerticalDialog, type VerticalDialogProps } from './VerticalDialog';

interface VerticalActionsDialogProps extends Omit<VerticalDialogProps, 'children'> {
  /** No two may have the same label. */
  actions: { label: string; action: () => void }[];
  lastIsNeutral?: boolean;
}

/** Closes first, then runs the chosen action. */
export function VerticalActionsDialog({ actions, lastIsNeutral, ...dialog }: VerticalActionsDialogProps) {
  return (
    <VerticalDialog {...dialog}>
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

import { useEffect, useState } from 'react';
import { useIsCurrentScreen } from '../handle';
import { ConfirmationDialog } from './ConfirmationDialog';
import { addDialogHandle, type DialogOptions } from './showDialog';

export function DialogProvider() {
  const isCurrentScreen = useIsCurrentScreen();
  const [visible, setVisible] = useState(false);
  // Kept while hidden: the dialog slides out with its last text.
  const [options, setOptions] = useState<DialogOptions>({});

  useEffect(
    () =>
      addDialogHandle({
        show(next) {
          setOptions(next);
          setVisible(true);
        },
        isCurrentScreen,
      }),
    [isCurrentScreen],
  );

  // Hidden first, so that a callback can raise the next dialog.
  function close(callback?: () => void) {
    if (!visible) return;
    setVisible(false);
    options.onDismiss?.();
    callback?.();
  }

  const { title, message, buttons, cancelable, testID } = options;
  return (
    <ConfirmationDialog
      visible={visible}
      dismissable={cancelable === true}
      onDismiss={() => close()}
      title={message ?? title ?? ''}
      neutralText={buttons?.neutral?.text ?? ''}
      onNeutral={() => close(buttons?.neutral?.onPress)}
      positiveText={buttons?.positive?.text}
      onPositive={() => close(buttons?.positive?.onPress)}
      negativeText={buttons?.negative?.text}
      onNegative={() => close(buttons?.negative?.onPress)}
      testID={testID}
    />
  );
}

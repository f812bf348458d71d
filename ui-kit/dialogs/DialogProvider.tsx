import { useEffect, useState } from 'react';
import { useIsCurrentScreen } from '../handle';
import { ConfirmationDialog } from './ConfirmationDialog';
import { addDialogHandle, type DialogOptions } from './showDialog';

export function DialogProvider() {
  const isCurrentScreen = useIsCurrentScreen();
  const [options, setOptions] = useState<DialogOptions>();

  useEffect(() => addDialogHandle({ show: setOptions, isCurrentScreen }), [isCurrentScreen]);

  // Hidden first, so that a callback can raise the next dialog.
  function close(callback?: () => void) {
    if (!options) return;
    setOptions(undefined);
    options.onDismiss?.();
    callback?.();
  }

  const { title, message, buttons, cancelable, testID } = options ?? {};
  return (
    <ConfirmationDialog
      visible={options !== undefined}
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

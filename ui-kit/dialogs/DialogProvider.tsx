import { useEffect, useState } from 'react';
import { useGetIsCurrentScreen } from '../handle';
import { ConfirmationDialog } from './ConfirmationDialog';
import { type DialogOptions, registerDialogProvider } from './showDialog';

export function DialogProvider() {
  const isCurrentScreen = useGetIsCurrentScreen();
  const [options, setOptions] = useState<DialogOptions>();

  useEffect(() => registerDialogProvider({ show: setOptions, isCurrentScreen }), [isCurrentScreen]);

  // Hides the dialog before running the callback, so that the callback can show another dialog.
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

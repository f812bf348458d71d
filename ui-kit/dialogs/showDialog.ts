export interface DialogButton {
  text?: string;
  onPress?: () => void;
}

export interface DialogOptions {
  /** Shown only when there is no message. */
  title?: string;
  message?: string;
  buttons?: { positive?: DialogButton; negative?: DialogButton; neutral?: DialogButton };
  /** Whether pressing the backdrop or the back button closes the dialog. */
  cancelable?: boolean;
  /**
   * Keeps the dialog open above all screens until the user answers. Other dialogs belong to the screen they
   * were opened on.
   */
  isAppWide?: boolean;
  onDismiss?: () => void;
  testID?: string;
}

interface DialogHandle {
  show(options: DialogOptions): void;
  isCurrentScreen(): boolean;
}

// The first provider shows app-wide dialogs, because the app mounts it outside all screens. Each of the
// others belongs to one screen.
const dialogProviders: DialogHandle[] = [];

export function registerDialogProvider(provider: DialogHandle) {
  dialogProviders.push(provider);
  return () => {
    dialogProviders.splice(dialogProviders.indexOf(provider), 1);
  };
}

/** Shows a dialog above the current screen. Replaces the dialog that the screen already shows. */
export function showDialog(options: DialogOptions): void {
  const provider = options.isAppWide
    ? dialogProviders[0]
    : dialogProviders.findLast((dialogProvider) => dialogProvider.isCurrentScreen());
  provider?.show(options);
}

export interface DialogButton {
  text?: string;
  onPress?: () => void;
}

export interface DialogOptions {
  /** Shown only when there is no message. */
  title?: string;
  message?: string;
  buttons?: { positive?: DialogButton; negative?: DialogButton; neutral?: DialogButton };
  /** Whether the backdrop and the back key close it. */
  cancelable?: boolean;
  /** It lies over every page until it is answered. Others belong to the page that they open over. */
  forApp?: boolean;
  onDismiss?: () => void;
  testID?: string;
}

export interface DialogHandle {
  show(options: DialogOptions): void;
  isCurrentScreen(): boolean;
}

// The first one stands beside the screens, the others each in one of them.
const handles: DialogHandle[] = [];

export function addDialogHandle(handle: DialogHandle) {
  handles.push(handle);
  return () => {
    handles.splice(handles.indexOf(handle), 1);
  };
}

/** Shows a dialog over the page on top, in place of the page's last one. */
export function showDialog(options: DialogOptions): void {
  const handle = options.forApp ? handles[0] : handles.findLast((each) => each.isCurrentScreen());
  handle?.show(options);
}

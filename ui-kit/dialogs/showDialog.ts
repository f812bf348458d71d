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
  onDismiss?: () => void;
  testID?: string;
}

export interface DialogHandle {
  show(options: DialogOptions): void;
  hide(): void;
}

// One cell for each mounted host, the newest last.
const handles: { current: DialogHandle | null }[] = [];

export function addDialogHandle(handle: DialogHandle) {
  const cell = { current: handle };
  handles.push(cell);
  return () => {
    handles.splice(handles.indexOf(cell), 1);
  };
}

/** Shows the app-wide dialog, in place of the one on screen. */
export function showDialog(options: DialogOptions): void {
  handles.findLast((cell) => cell.current)?.current?.show(options);
}

interface FileDialogOptions {
  accept: string;
  multiple?: boolean;
  capture?: boolean;
}

/** Opens the browser's file dialog. Call this right after a press, or the browser blocks the dialog. */
export async function chooseFiles({ accept, multiple = false, capture = false }: FileDialogOptions) {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept, multiple, hidden: true });
  // With `capture`, phones open the camera. Computers still open the file dialog.
  if (capture) input.setAttribute('capture', 'environment');
  // Add the input to the page: otherwise Safari may discard the input together with the chosen files.
  document.body.append(input);
  const files = await new Promise<File[]>((resolve) => {
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    input.addEventListener('cancel', () => resolve([]));
    input.click();
  });
  input.remove();
  return files;
}

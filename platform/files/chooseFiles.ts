interface Choice {
  accept: string;
  multiple?: boolean;
  capture?: boolean;
}

/** Must run soon after a press, or the browser refuses. Nothing when the user backs out. */
export async function chooseFiles({ accept, multiple = false, capture = false }: Choice) {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept, multiple, hidden: true });
  // A phone opens its camera, a computer its files.
  if (capture) input.setAttribute('capture', 'environment');
  // Safari may forget one that stands in no page, and with it what was chosen.
  document.body.append(input);
  const files = await new Promise<File[]>((resolve) => {
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    input.addEventListener('cancel', () => resolve([]));
    input.click();
  });
  input.remove();
  return files;
}

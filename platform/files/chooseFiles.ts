interface Choice {
  accept: string;
  multiple?: boolean;
  capture?: boolean;
}

/** Must run soon after a press, or the browser refuses. Nothing when the user backs out. */
export function chooseFiles({ accept, multiple = false, capture = false }: Choice): Promise<File[]> {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept, multiple });
  // A phone opens its camera, a computer its files.
  if (capture) input.setAttribute('capture', 'environment');
  return new Promise((resolve) => {
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    input.addEventListener('cancel', () => resolve([]));
    input.click();
  });
}

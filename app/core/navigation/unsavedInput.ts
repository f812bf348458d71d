interface UnsavedInput {
  routeKey: string;
  changeNumber: number;
}

const unsavedInputs = new Set<UnsavedInput>();
let changeCount = 0;

/**
 * Marks the screen as having unsaved input until the returned function is called. A marked screen stays in
 * the stack when a link opens another screen. It also stays when an earlier submit of the form succeeds,
 * which would normally close the form.
 */
export function markUnsavedInput(routeKey: string) {
  changeCount += 1;
  const input = { routeKey, changeNumber: changeCount };
  unsavedInputs.add(input);
  return () => {
    unsavedInputs.delete(input);
  };
}

export const getInputChangeCount = () => changeCount;

/**
 * Returns whether one of the screens has unsaved input. To ignore older input, pass an earlier result of
 * `getInputChangeCount` as the second argument.
 */
export const hasUnsavedInput = (routes: readonly { key: string }[], sinceChangeCount = 0) =>
  [...unsavedInputs].some(
    ({ routeKey, changeNumber }) =>
      changeNumber > sinceChangeCount && routes.some(({ key }) => key === routeKey),
  );

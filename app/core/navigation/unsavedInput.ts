interface Typed {
  pageKey: string;
  change: number;
}

const typed = new Set<Typed>();
let changes = 0;

/**
 * Something was just changed on the page: until the returned function is called no link or message
 * takes it from the stack, and no order that was given before closes it.
 */
export function markUnsavedInput(pageKey: string) {
  changes += 1;
  const one = { pageKey, change: changes };
  typed.add(one);
  return () => {
    typed.delete(one);
  };
}

export const latestInputChange = () => changes;

/** Whether anything stands on these pages that was changed after the given change. */
export const hasUnsavedInput = (pages: readonly { key: string }[], after = 0) =>
  [...typed].some(({ pageKey, change }) => change > after && pages.some(({ key }) => key === pageKey));

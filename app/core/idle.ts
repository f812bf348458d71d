/** Runs a task once the app is idle. For work that must not delay rendering. */
export function runWhenIdle(task: () => void) {
  // Safari doesn't support `requestIdleCallback`.
  if (typeof requestIdleCallback === 'function') requestIdleCallback(task);
  else setTimeout(task);
}

/** Resolves once the current render is visible on the screen. */
export const waitForPaint = () =>
  new Promise<void>((resolve) => {
    requestAnimationFrame(() => setTimeout(resolve));
  });

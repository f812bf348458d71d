/** Stores handlers for the back button. `press` calls them, newest first, until one returns true. */
export function createBackHandlerRegistry() {
  const handlers: (() => boolean)[] = [];
  return {
    add(handler: () => boolean) {
      handlers.push(handler);
      return () => {
        const index = handlers.lastIndexOf(handler);
        if (index >= 0) handlers.splice(index, 1);
      };
    },
    press: () => [...handlers].reverse().some((handler) => handler()),
    isEmpty: () => handlers.length === 0,
  };
}

/** Resolves like `promise`, or with `undefined` if that takes longer than `milliseconds`. */
export async function undefinedOnTimeout<Value>(
  promise: Promise<Value>,
  milliseconds = 1000,
): Promise<Value | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  try {
    return await Promise.race([promise, timeout]);
  } finally {
    clearTimeout(timer);
  }
}

// Without a timeout, Android waits forever on a dead connection. Android also sends only five requests to a
// server at a time, so a request that times out must be aborted.
export const REQUEST_TIMEOUT = 90000;

/** Aborts the request and rejects if there is no response in time. */
export async function abortAfterTimeout<Value>(
  startRequest: (signal: AbortSignal) => Promise<Value>,
  milliseconds = REQUEST_TIMEOUT,
) {
  const controller = new AbortController();
  const result = await undefinedOnTimeout(
    startRequest(controller.signal).then((value) => ({ value })),
    milliseconds,
  );
  if (result) return result.value;
  controller.abort();
  throw new Error('The request timed out');
}

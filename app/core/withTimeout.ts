/** What the promise brings, or nothing when that takes longer than it is worth. */
export async function withTimeout<Value>(
  promise: Promise<Value>,
  longest = 1000,
): Promise<Value | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const nothing = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), longest);
  });
  try {
    return await Promise.race([promise, nothing]);
  } finally {
    clearTimeout(timer);
  }
}

// A phone waits for a dead line without an end, and everything of the kind waits with it. Android has
// five requests under way to a server at a time: one that is given up must be taken back as well.
export const REQUEST_TIMEOUT = 90000;

/** Fails when the line is dead. */
export async function abortAfterTimeout<Value>(
  ask: (signal: AbortSignal) => Promise<Value>,
  longest = REQUEST_TIMEOUT,
) {
  const line = new AbortController();
  const arrived = await withTimeout(
    ask(line.signal).then((value) => ({ value })),
    longest,
  );
  if (arrived) return arrived.value;
  line.abort();
  throw new Error('No answer has come');
}

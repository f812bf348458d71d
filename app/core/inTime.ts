/** What the promise brings, or nothing when that takes longer than it is worth. */
export async function inTime<Value>(promise: Promise<Value>, longest = 1000): Promise<Value | undefined> {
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

// A phone waits for a dead line without an end, and everything of the kind waits with it.
export const LONGEST_ANSWER = 90000;

/** Fails when the line is dead. */
export async function unlessDead<Value>(answer: Promise<Value>, longest = LONGEST_ANSWER) {
  const arrived = await inTime(
    answer.then((value) => ({ value })),
    longest,
  );
  if (!arrived) throw new Error('No answer has come');
  return arrived.value;
}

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

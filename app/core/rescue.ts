// Returns the result of `pick`, or `fallback` if it throws. For reading nested fields of a response that may
// be incomplete.
export function rescue<Result>(pick: () => Result): Result | undefined;
export function rescue<Result, Fallback>(pick: () => Result, fallback: Fallback): Result | Fallback;
export function rescue<Result>(pick: () => Result, fallback?: unknown) {
  try {
    return pick();
  } catch (error) {
    console.warn('rescue error', error);
    return fallback;
  }
}

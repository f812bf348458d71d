// For reading a field out of an answer that may lack any part of the way to it.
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

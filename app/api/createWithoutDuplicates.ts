import { invalidateAllQueries } from '@/app/core/queryClient';
import { MissingResultError, MutationFailedError, mayHaveSucceeded } from '@/app/core/request';
import { onSessionExpired } from '@/app/core/session';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';

interface UnconfirmedRequest<Input> {
  input: Input;
  sentAt: number;
}

// Requests that may have succeeded, although no response has arrived: the latest for each user and kind. Used
// to prevent duplicates when the user tries again. Kept after the screen is closed, because the user may
// enter the same data again.
const unconfirmedRequests = new Map<string, UnconfirmedRequest<unknown>>();

const createUserKey = (kind: unknown) => JSON.stringify([appStore.getState().auth.user?.user_id, kind]);

async function sendAndRemember<Result>(
  key: string,
  request: UnconfirmedRequest<unknown>,
  send: () => Promise<Result>,
) {
  const earlierRequest = unconfirmedRequests.get(key);
  unconfirmedRequests.set(key, request);
  // If the session expires, the server has rejected the request. Delete the stored request in this listener,
  // because the code after `await send()` never runs: `send` doesn't settle after the session has changed.
  const stopListening = onSessionExpired(() => {
    unconfirmedRequests.delete(key);
    stopListening();
  });
  try {
    const result = await send();
    unconfirmedRequests.delete(key);
    return result;
  } catch (error) {
    if (!mayHaveSucceeded(error)) {
      // This request has certainly failed, but the request before it may have succeeded. Store that earlier
      // request again, so that the next attempt still checks for a duplicate.
      if (earlierRequest) unconfirmedRequests.set(key, earlierRequest);
      else unconfirmedRequests.delete(key);
    }
    throw error;
  } finally {
    stopListening();
  }
}

// Allowed difference between the clocks of the device and the server, in seconds.
const CLOCK_TOLERANCE = 60;

interface CreatedItem {
  /** Unix time in seconds. */
  create_time: number;
}

export const isCreatedSince = ({ create_time }: CreatedItem, time: number) =>
  create_time > time / 1000 - CLOCK_TOLERANCE;

/** Returns the result, or throws if the response doesn't contain one. */
export function requireResult<Result>(result: Result | null | undefined): Result {
  if (result === null || result === undefined) throw new MissingResultError(strings('error_something_wrong'));
  return result;
}

/**
 * Sends a mutation that creates an item, and prevents duplicates. If the response to an earlier attempt was
 * lost, `find` first checks whether the server has created the item anyway. If `find` returns an item, the
 * mutation isn't sent again:
 * - If the input is still the same, returns the found item.
 * - If the user has changed the input, throws an error with a message for the user. The next call sends the
 *   new input.
 *
 * `kind` identifies the mutation. If the mutation belongs to a listing or a task, include its id. `send` must
 * throw if the response is empty: if `send` returned null, an empty response would count as a success.
 */
export async function createWithoutDuplicates<Input, Result extends NonNullable<unknown>>(
  kind: string | readonly unknown[],
  input: Input,
  find: (sentInput: Input, isSince: (item: CreatedItem) => boolean) => Promise<Result | undefined>,
  send: () => Promise<Result>,
) {
  const key = createUserKey(kind);
  const earlierRequest = unconfirmedRequests.get(key) as UnconfirmedRequest<Input> | undefined;
  const sentAt = earlierRequest?.sentAt ?? Date.now();
  const created =
    earlierRequest && (await find(earlierRequest.input, (item) => isCreatedSince(item, sentAt)));
  if (created) {
    unconfirmedRequests.delete(key);
    if (JSON.stringify(earlierRequest.input) === JSON.stringify(input)) return created;
    // Lists in the cache don't contain the new item yet.
    invalidateAllQueries();
    throw new MutationFailedError(strings('earlier_one_arrived'));
  }
  return sendAndRemember(key, { input, sentAt }, send);
}

/**
 * Sends a mutation. Use this for mutations whose success can't be looked up afterwards, and
 * `createWithoutDuplicates` for all others. If the response to an attempt was lost, the next call doesn't
 * send the mutation, but throws an error that warns the user. The call after that sends the mutation again.
 */
export async function sendOrThrowDuplicateWarning<Result>(
  kind: string | readonly unknown[],
  send: () => Promise<Result>,
) {
  const key = createUserKey(kind);
  if (unconfirmedRequests.delete(key)) throw new MutationFailedError(strings('earlier_one_may_have_arrived'));
  return sendAndRemember(key, { input: undefined, sentAt: Date.now() }, send);
}

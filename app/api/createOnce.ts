import { invalidateAll } from '@/app/core/queryClient';
import { MissingResultError, mayHaveSucceeded, RefusedError } from '@/app/core/request';
import { onSessionExpired } from '@/app/core/session';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';

interface Sent<Input> {
  input: Input;
  at: number;
}

// The last one of each kind and user. It outlives the page: the same may be typed again.
const unanswered = new Map<string, Sent<unknown>>();

const keyOf = (kind: unknown) => JSON.stringify([appStore.getState().auth.user?.user_id, kind]);

async function tryToSend<Result>(key: string, sent: Sent<unknown>, send: () => Promise<Result>) {
  const earlier = unanswered.get(key);
  unanswered.set(key, sent);
  // With a login that has run out nothing is carried out, and no answer gets here any more.
  const end = onSessionExpired(() => {
    unanswered.delete(key);
    end();
  });
  try {
    const result = await send();
    unanswered.delete(key);
    return result;
  } catch (error) {
    if (!mayHaveSucceeded(error)) {
      // That says nothing of a try before, which may arrive yet.
      if (earlier) unanswered.set(key, earlier);
      else unanswered.delete(key);
    }
    throw error;
  } finally {
    end();
  }
}

// No clock is quite right, and nobody fills in a second one within a minute.
const CLOCKS_DIFFER = 60;

interface Created {
  /** In seconds. */
  create_time: number;
}

export const isCreatedSince = ({ create_time }: Created, time: number) =>
  create_time > time / 1000 - CLOCKS_DIFFER;

/** An answer that lacks what it was asked for tells nothing: whatever relies on it ends here. */
export function requireResult<Told>(told: Told | null | undefined): Told {
  if (told === null || told === undefined) throw new MissingResultError(strings('error_something_wrong'));
  return told;
}

/**
 * For orders that would make a double. When the answer to an earlier try was lost, nobody knows
 * whether it was carried out: `find` looks for what it may have created before anything of the kind
 * is sent again. Where that was something else, be it the same before a correction, the user
 * decides: the next press sends. `kind` also names what it is for, where there can be several. An
 * empty result would pass for one that was carried out: the type refuses it.
 */
export async function createOnce<Input, Result extends NonNullable<unknown>>(
  kind: string | readonly unknown[],
  input: Input,
  find: (sent: Input, isSince: (one: Created) => boolean) => Promise<Result | undefined>,
  send: () => Promise<Result>,
) {
  const key = keyOf(kind);
  const earlier = unanswered.get(key) as Sent<Input> | undefined;
  const at = earlier?.at ?? Date.now();
  const found = earlier && (await find(earlier.input, (one) => isCreatedSince(one, at)));
  if (found) {
    unanswered.delete(key);
    if (JSON.stringify(earlier.input) === JSON.stringify(input)) return found;
    // Lists that were loaded before it arrived do not show it.
    invalidateAll();
    throw new RefusedError(strings('earlier_one_arrived'));
  }
  return tryToSend(key, { input, at }, send);
}

/** The same for what no query tells of: here the user alone can decide. `kind` names what was asked for. */
export async function warnBeforeResend<Result>(
  kind: string | readonly unknown[],
  send: () => Promise<Result>,
) {
  const key = keyOf(kind);
  if (unanswered.delete(key)) throw new RefusedError(strings('earlier_one_may_have_arrived'));
  return tryToSend(key, { input: undefined, at: Date.now() }, send);
}

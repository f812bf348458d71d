import { appConfig } from '@/app/core/config';
import { isUnanswered } from '@/app/core/request';
import { isCreatedSince } from './listing';

// When which of them was first sent, by which login. It outlives the page: the same may be typed again.
const unanswered = new Map<string, number>();

type Created = Parameters<typeof isCreatedSince>[0];

/**
 * For orders that would make a double. When the answer to an earlier try was lost, nobody knows
 * whether it was carried out: `find` looks for what it may have created before the same is sent
 * again.
 */
export async function orderOnce<Result>(
  what: readonly [name: string, input: unknown],
  find: (isSince: (one: Created) => boolean) => Promise<Result | undefined>,
  send: () => Promise<Result>,
) {
  const key = JSON.stringify([appConfig.tokens.auth.current, what]);
  const earlier = unanswered.get(key);
  const found = earlier && (await find((one) => isCreatedSince(one, earlier)));
  unanswered.set(key, earlier ?? Date.now());
  try {
    const result = found || (await send());
    unanswered.delete(key);
    return result;
  } catch (error) {
    if (!isUnanswered(error)) unanswered.delete(key);
    throw error;
  }
}

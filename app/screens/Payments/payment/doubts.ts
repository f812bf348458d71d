import { mayBeDone, RequestError, showFailure } from '@/app/core/request';
import { aFlag } from '@/app/core/shapes';
import { getFromStorage, multiRemoveFromStorage, setInStorage, storageKey } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import { fetchAuthState } from '@/app/state';
import { strings } from '@/app/texts';

// What may have been paid or sent without anybody here knowing. It outlives the app, and a second
// tab of the browser reads it, too. What the next user of the device pays for settles no doubt of
// this one's.
const keyOf = (sale: string) =>
  storageKey(`doubtful_payment/${appStore.getState().auth.user?.user_id}/${sale}`, aFlag, false);

export const isDoubtful = (sale: string) => getFromStorage(keyOf(sale));

export const setDoubtful = (sale: string, isDoubtful: boolean) =>
  isDoubtful ? setInStorage(keyOf(sale), true) : multiRemoveFromStorage([keyOf(sale)]);

/**
 * Stands for whatever was paid for when an answer was lost: a stay on other days, or another package,
 * is a sale of its own, but its buyer may mean it in place of the first one.
 */
export const LOST_CHARGE = 'any';

/** For each step that must not be taken twice unasked: without its answer nobody knows whether it was taken. */
export async function untilAnswered<Answer>(sale: string, step: () => Promise<Answer>) {
  await setDoubtful(sale, true);
  try {
    const answer = await step();
    await setDoubtful(sale, false);
    return answer;
  } catch (error) {
    if (!mayBeDone(error)) await setDoubtful(sale, false);
    throw error;
  }
}

/** The same for taking money: an answer that does not tell whether it was taken is none. */
export const untilCharged = <Answer>(
  sale: string,
  charge: () => Promise<Answer | null>,
  isResult: (answer: Answer) => boolean,
) =>
  untilAnswered(sale, async () => {
    const answer = await charge();
    if (answer !== null && isResult(answer)) return answer;
    const message = strings('maybe_charged');
    showFailure(message);
    throw new RequestError(message);
  }).catch(async (error) => {
    if (mayBeDone(error)) await setDoubtful(LOST_CHARGE, true);
    // It may have gone through, and changed the user's balance or package.
    fetchAuthState();
    throw error;
  });

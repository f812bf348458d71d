import { noop } from '@/app/core/helpers';
import { mayHaveSucceeded, RequestError, showFailure } from '@/app/core/request';
import { settleOnSessionChange } from '@/app/core/session';
import { aText, listOf } from '@/app/core/shapes';
import { getFromStorage, setInStorage, storageKey } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import { fetchAuthState } from '@/app/state';
import { strings } from '@/app/texts';
import { RECENT } from './latestPayments';

// An open try may have taken money: its answer or its bank is awaited, or was lost. It ends with its
// result. For a day its user is asked about it before paying for anything.
// An `own/` try is asked about only before the same thing is paid for again. It is an open one whose user
// was asked and paid for something else, or a payment that succeeded out of its user's sight.
// A payment for the same thing ends both. Notices of bank transfers are kept here, too.
const doubtsKey = () =>
  storageKey(`doubtful_payments/${appStore.getState().auth.user?.user_id}`, listOf(aText), []);

export const doubts = () => getFromStorage(doubtsKey());

/** Each try is a doubt of its own: what becomes of one says nothing of another. */
export const nameTry = (what: string) => `${what}#${Date.now()}${Math.random()}`;

/** Stands in the way of no other thing's payment. */
export const ownDoubt = (what: string) => `own/${what}`;

/** If it took money, that stands among the latest payments. */
export const isRecent = (one: string) => Date.now() - Number(one.split('#').at(-1)?.slice(0, 13)) < RECENT;

export const triesOf = async (what: string) => (await doubts()).filter((one) => one.startsWith(`${what}#`));
export const isDoubtful = async (what: string) => (await triesOf(what)).length > 0;

let latestChange: Promise<unknown> = Promise.resolve();

/** One after the other: two payments may end at once. */
export function setDoubtful(what: readonly string[], isDoubtful: boolean) {
  const key = doubtsKey();
  latestChange = latestChange.then(async () => {
    const others = (await getFromStorage(key)).filter((one) => !what.includes(one));
    await setInStorage(key, isDoubtful ? [...others, ...what] : others);
  });
  return latestChange;
}

/** Its result is known. */
export const endTry = (name: string) => setDoubtful([name, ownDoubt(name)], false);

/**
 * For each step that must not be taken twice unasked: without its answer nobody knows whether it was
 * taken.
 */
export async function untilAnswered<Answer>(what: string, step: () => Promise<Answer>) {
  const thisTry = nameTry(what);
  await setDoubtful([thisTry], true);
  try {
    const answer = await step();
    await endTry(thisTry);
    return answer;
  } catch (error) {
    if (!mayHaveSucceeded(error)) await endTry(thisTry);
    throw error;
  }
}

interface Charged {
  sale: string;
  /** Riyals. */
  amount: number;
}

// The charges of this run of the app that have no answer yet.
const awaited = new Set<Charged>();
export const awaitedCharges = () => [...awaited];

const begun = new Map<string, number>();
/** How many charges for it this run of the app has sent, whatever became of them. */
export const chargesFor = (sale: string) => begun.get(sale) ?? 0;

/** The same for taking money: an answer that does not tell whether it was taken is none. */
export function untilCharged<Answer>(
  charged: Charged,
  charge: () => Promise<Answer | null>,
  isResult: (answer: Answer) => boolean,
) {
  awaited.add(charged);
  begun.set(charged.sale, chargesFor(charged.sale) + 1);
  const answered = untilAnswered(charged.sale, async () => {
    const answer = await charge();
    if (answer !== null && isResult(answer)) return answer;
    throw new RequestError(strings('maybe_charged'));
  }).catch((error) => {
    // It may have gone through, and changed the user's balance or package.
    fetchAuthState({ showErrors: false });
    if (!mayHaveSucceeded(error)) throw error;
    // Its request has only said that it failed.
    const message = strings('maybe_charged');
    showFailure(message);
    throw Object.assign(new RequestError(message, error.answer, error.status), { cause: error });
  });
  // It is never answered once the login has changed.
  settleOnSessionChange(answered)
    .catch(noop)
    .finally(() => awaited.delete(charged));
  return answered;
}

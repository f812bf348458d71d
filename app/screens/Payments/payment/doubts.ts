import { mayBeDone } from '@/app/core/request';
import { aText, listOf } from '@/app/core/shapes';
import { getFromStorage, setInStorage, storageKey } from '@/app/core/storage';
import { appStore } from '@/app/core/store';

// What may have been paid or sent without anybody here knowing. It outlives the app.
const doubtfulKey = storageKey('doubtful_payments', listOf(aText), []);
let doubtful: Promise<Set<string>> | undefined;

function load() {
  doubtful ??= getFromStorage(doubtfulKey).then((sales) => new Set(sales));
  return doubtful;
}

// What the next user of the device pays for settles no doubt of this one's.
const own = (sale: string) => `${appStore.getState().auth.user?.user_id}/${sale}`;

export const isDoubtful = async (sale: string) => (await load()).has(own(sale));

export async function setDoubtful(sale: string, isDoubtful: boolean) {
  const name = own(sale);
  const sales = await load();
  if (isDoubtful) sales.add(name);
  else sales.delete(name);
  await setInStorage(doubtfulKey, [...sales]);
}

/** For each step that must not be taken twice unasked: without its answer nobody knows whether it was taken. */
export async function untilAnswered<Answer>(sale: string, step: () => Promise<Answer>) {
  await setDoubtful(sale, true);
  try {
    const answer = await step();
    if (answer !== null && answer !== undefined) await setDoubtful(sale, false);
    return answer;
  } catch (error) {
    if (!mayBeDone(error)) await setDoubtful(sale, false);
    throw error;
  }
}

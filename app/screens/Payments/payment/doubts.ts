import { isUnanswered } from '@/app/core/request';
import { aText, listOf } from '@/app/core/shapes';
import { getFromStorage, setInStorage, storageKey } from '@/app/core/storage';

// What may have been paid without anybody here knowing. It outlives the app.
const doubtfulKey = storageKey('doubtful_payments', listOf(aText), []);
let doubtful: Promise<Set<string>> | undefined;

function load() {
  doubtful ??= getFromStorage(doubtfulKey).then((sales) => new Set(sales));
  return doubtful;
}

export const isDoubtful = async (sale: string) => (await load()).has(sale);

export async function setDoubtful(sale: string, isDoubtful: boolean) {
  const sales = await load();
  if (isDoubtful) sales.add(sale);
  else sales.delete(sale);
  await setInStorage(doubtfulKey, [...sales]);
}

/** For each step that may take the user's money: without its answer nobody knows whether it has. */
export async function takeMoney<Answer>(sale: string, step: () => Promise<Answer>) {
  await setDoubtful(sale, true);
  try {
    const answer = await step();
    if (answer !== null && answer !== undefined) await setDoubtful(sale, false);
    return answer;
  } catch (error) {
    if (!isUnanswered(error)) await setDoubtful(sale, false);
    throw error;
  }
}

import { isUnanswered } from '@/app/core/request';

// What may have been paid without anybody here knowing.
const doubtful = new Set<string>();

export const isDoubtful = (sale: string) => doubtful.has(sale);
export const endDoubt = (sale: string) => doubtful.delete(sale);

/** For each step that may take the user's money: without its answer nobody knows whether it has. */
export async function takeMoney<Answer>(sale: string, step: Promise<Answer>) {
  doubtful.add(sale);
  try {
    const answer = await step;
    if (answer !== null && answer !== undefined) endDoubt(sale);
    return answer;
  } catch (error) {
    if (!isUnanswered(error)) endDoubt(sale);
    throw error;
  }
}

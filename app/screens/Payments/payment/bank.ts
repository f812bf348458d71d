import { useSyncExternalStore } from 'react';
import { settleOnSessionChange } from '@/app/core/session';
import type { Outcome } from '../gateway/finalAddress';

/** What a card's bank wants to know of its customer, on a page of its own. */
export interface BankQuestion {
  /** The payment that it asks about, and the try at it. */
  bill: string;
  tried: string;
  url: string;
  /** Riyals. */
  amount: number;
  isShown: boolean;
  /** No outcome means that the customer has given up, or that nobody can tell. */
  end: (outcome?: Outcome) => void;
}

let questions: readonly BankQuestion[] = [];
const listeners = new Set<() => void>();

function keep(next: readonly BankQuestion[]) {
  questions = next;
  for (const redraw of [...listeners]) redraw();
}

function subscribe(redraw: () => void) {
  listeners.add(redraw);
  return () => {
    listeners.delete(redraw);
  };
}

export const bankQuestions = () => questions;
export const useBankQuestions = () => useSyncExternalStore(subscribe, bankQuestions);

/** One page is shown at a time; without a bill none is. The others wait as they are. */
export const showBankPage = (bill?: string) =>
  keep(questions.map((question) => ({ ...question, isShown: question.bill === bill })));

export function askBank(asked: Omit<BankQuestion, 'isShown' | 'end'>): Promise<Outcome | undefined> {
  const answer = new Promise<Outcome | undefined>((end) => {
    keep([...questions, { ...asked, isShown: false, end }]);
  });
  // The bank's question means nothing to the next user of the device.
  settleOnSessionChange(answer).then(() => keep(questions.filter((question) => question.url !== asked.url)));
  return answer;
}

import { noop } from '@/app/core/helpers';
import { createListParser, parseString } from '@/app/core/parsers';
import { mayHaveSucceeded, RequestError, showErrorToast } from '@/app/core/request';
import { resolveOnSessionChange } from '@/app/core/session';
import { defineStorageKey, getFromStorage, setInStorage } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import { fetchAuthState } from '@/app/state';
import { strings } from '@/app/texts';
import { RECENT_PAYMENT_PERIOD } from './fetchRecentPaymentDescriptions';

// Returns the storage key for the user's payment attempts with an unknown result: the response or the bank's
// confirmation is still pending, or was lost. For a day, the app warns the user about these attempts before
// another payment. Notices of bank transfers are stored here too.
const getStorageKey = () =>
  defineStorageKey(
    `doubtful_payments/${appStore.getState().auth.user?.user_id}`,
    createListParser(parseString),
    [],
  );

export const getUnresolvedPaymentAttempts = () => getFromStorage(getStorageKey());

/** Creates a unique id for each attempt, because the result of one attempt says nothing about the others. */
export const createPaymentAttemptId = (actionKey: string) => `${actionKey}#${Date.now()}${Math.random()}`;

/**
 * Marks a payment attempt, so that the app warns about it only before the same purchase, and not before every
 * purchase. Use this for:
 * - attempts that the user was already warned about before paying for something else
 * - payments that succeeded after the user had left the checkout
 *
 * The next successful payment for the same purchase removes these attempts.
 */
export const toSamePurchaseWarningKey = (key: string) => `own/${key}`;

/**
 * Returns whether a payment attempt is less than a day old. The app warns only about such attempts, because
 * the warning lists only the payments of the last day.
 */
export const isRecentPaymentAttempt = (attemptId: string) =>
  Date.now() - Number(attemptId.split('#').at(-1)?.slice(0, 13)) < RECENT_PAYMENT_PERIOD;

export const getUnresolvedPaymentAttemptsFor = async (actionKey: string) =>
  (await getUnresolvedPaymentAttempts()).filter((attemptId) => attemptId.startsWith(`${actionKey}#`));
export const hasUnresolvedPaymentAttempt = async (actionKey: string) =>
  (await getUnresolvedPaymentAttemptsFor(actionKey)).length > 0;

let latestChange: Promise<unknown> = Promise.resolve();

/**
 * Stores payment attempts that the app must warn about, or removes them from storage. Waits for the previous
 * change: two payments may end at once, and one change would overwrite the other.
 */
export function setPaymentAttemptsUnresolved(attemptIds: readonly string[], isUnresolved: boolean) {
  const key = getStorageKey();
  latestChange = latestChange.then(async () => {
    const others = (await getFromStorage(key)).filter((attemptId) => !attemptIds.includes(attemptId));
    await setInStorage(key, isUnresolved ? [...others, ...attemptIds] : others);
  });
  return latestChange;
}

/** Removes a stored attempt. Call this when the result of the attempt is known. */
export const removeResolvedPaymentAttempt = (attemptId: string) =>
  setPaymentAttemptsUnresolved([attemptId, toSamePurchaseWarningKey(attemptId)], false);

/**
 * Sends a request that must not be repeated without asking the user. Stores the attempt until a response
 * arrives: after a lost response nobody knows whether the request succeeded.
 */
export async function sendRequestAndStoreAttempt<Result>(
  actionKey: string,
  sendRequest: () => Promise<Result>,
) {
  const attemptId = createPaymentAttemptId(actionKey);
  await setPaymentAttemptsUnresolved([attemptId], true);
  try {
    const response = await sendRequest();
    await removeResolvedPaymentAttempt(attemptId);
    return response;
  } catch (error) {
    if (!mayHaveSucceeded(error)) await removeResolvedPaymentAttempt(attemptId);
    throw error;
  }
}

interface PendingCharge {
  purchaseKey: string;
  /** In riyals. */
  amount: number;
}

// Charges since the app started that have no response yet.
const pendingCharges = new Set<PendingCharge>();
export const getPendingCharges = () => [...pendingCharges];

const sentChargeCounts = new Map<string, number>();
/** Returns how many charges for a purchase were sent since the app started, including failed ones. */
export const countChargesSentFor = (purchaseKey: string) => sentChargeCounts.get(purchaseKey) ?? 0;

/**
 * Sends a charge and stores the attempt until its result is known. If the response is lost or contains no
 * result, warns the user that money may have been taken.
 */
export function sendChargeAndStoreAttempt<Result>(
  pendingCharge: PendingCharge,
  sendCharge: () => Promise<Result | null>,
  hasResult: (response: Result) => boolean,
) {
  pendingCharges.add(pendingCharge);
  sentChargeCounts.set(pendingCharge.purchaseKey, countChargesSentFor(pendingCharge.purchaseKey) + 1);
  const result = sendRequestAndStoreAttempt(pendingCharge.purchaseKey, async () => {
    const response = await sendCharge();
    if (response !== null && hasResult(response)) return response;
    throw new RequestError(strings('maybe_charged'));
  }).catch((error) => {
    // The charge may have succeeded and changed the user's balance or package.
    fetchAuthState({ showErrors: false });
    if (!mayHaveSucceeded(error)) throw error;
    // So far the user has only seen that the request failed, not that money may have been taken.
    const message = strings('maybe_charged');
    showErrorToast(message);
    throw Object.assign(new RequestError(message, error.responseBody, error.status), { cause: error });
  });
  // Removes the charge from `pendingCharges` when the result arrives. Also removes the charge when the user
  // signs in or out, because `result` may never settle after that.
  resolveOnSessionChange(result)
    .catch(noop)
    .finally(() => pendingCharges.delete(pendingCharge));
  return result;
}

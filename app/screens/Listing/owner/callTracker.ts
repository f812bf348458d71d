import { addSelfCRM, increment } from '@/app/api/listing';
import { noop } from '@/app/core/helpers';
import { checkAndRequestPermission } from '@/app/core/permissions';
import type { ShownListing } from '@/app/domain';
import { type CallState, onCallState } from '@/platform/calls';

export const PHONE_STATE = 'android.permission.READ_PHONE_STATE';

const ANSWERED = 30000;
const TALKED = 5000;

// The pages that have placed a call, the latest last. All of them hear of every
// call; the latest alone judges it.
const callers: object[] = [];

/** Follows the calls that are placed from one page. */
export function createCallTracker(onAnswered: (listing: ShownListing) => void) {
  const caller = {};
  let stop: (() => void) | undefined;
  let called: ShownListing | undefined;
  let current: { listing: ShownListing; since: number } | undefined;

  function judge({ listing, since }: NonNullable<typeof current>) {
    const duration = Date.now() - since;
    if (duration <= TALKED) return;
    const { id, user_id } = listing;
    if (duration > ANSWERED) {
      increment({ id, type: 'answers' }).catch(noop);
      onAnswered(listing);
    }
    addSelfCRM({ id, user_id }).catch(noop);
  }

  function hear(state: CallState) {
    if (state === 'offhook') {
      current = called && callers.at(-1) === caller ? { listing: called, since: Date.now() } : undefined;
    } else if (state === 'disconnected' && current) {
      const ended = current;
      current = undefined;
      judge(ended);
    }
  }

  function forget() {
    const index = callers.indexOf(caller);
    if (index >= 0) callers.splice(index, 1);
  }

  return {
    /** From now on calls count for this listing. Without the permission they are not followed. */
    async start(listing: ShownListing) {
      called = listing;
      forget();
      callers.push(caller);
      if (stop) return;
      try {
        await checkAndRequestPermission(PHONE_STATE, true);
        if (!stop && callers.includes(caller)) stop = onCallState(hear);
      } catch {
        // The call is placed all the same.
      }
    },
    dispose() {
      forget();
      stop?.();
      stop = undefined;
      current = undefined;
    },
  };
}

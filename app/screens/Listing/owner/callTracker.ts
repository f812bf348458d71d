import { addSelfCRM, increment } from '@/app/api/listing';
import { noop } from '@/app/core/helpers';
import { checkAndRequestPermission } from '@/app/core/permissions';
import type { ShownListing } from '@/app/domain';
import { type CallState, onCallState } from '@/platform/calls';

export const PHONE_STATE_PERMISSION = 'android.permission.READ_PHONE_STATE';

const MIN_ANSWERED_DURATION = 30000;
const MIN_CONTACT_DURATION = 5000;

// The call trackers of all open screens on which the user has started a call, the latest last. Every tracker
// is notified of every phone call, but only the latest tracker counts the call.
const trackers: object[] = [];

/**
 * Creates a tracker for the phone calls that start from one screen. `onAnswered` runs after each call that
 * was long enough to count as answered.
 */
export function createCallTracker(onAnswered: (listing: ShownListing) => void) {
  const trackerId = {};
  let stop: (() => void) | undefined;
  let calledListing: ShownListing | undefined;
  let current: { listing: ShownListing; since: number } | undefined;

  function reportCall({ listing, since }: NonNullable<typeof current>) {
    const duration = Date.now() - since;
    if (duration <= MIN_CONTACT_DURATION) return;
    const { id, user_id } = listing;
    if (duration > MIN_ANSWERED_DURATION) {
      increment({ id, type: 'answers' }).catch(noop);
      onAnswered(listing);
    }
    addSelfCRM({ id, user_id }).catch(noop);
  }

  function onStateChange(state: CallState) {
    if (state === 'offhook') {
      current =
        calledListing && trackers.at(-1) === trackerId
          ? { listing: calledListing, since: Date.now() }
          : undefined;
    } else if (state === 'disconnected' && current) {
      const ended = current;
      current = undefined;
      reportCall(ended);
    }
  }

  function removeTracker() {
    const index = trackers.indexOf(trackerId);
    if (index >= 0) trackers.splice(index, 1);
  }

  return {
    /**
     * Tracks the next phone calls as calls about `listing`. Without permission to read the phone state, phone
     * calls still work but are not tracked.
     */
    async start(listing: ShownListing) {
      calledListing = listing;
      removeTracker();
      trackers.push(trackerId);
      if (stop) return;
      try {
        await checkAndRequestPermission(PHONE_STATE_PERMISSION, true);
        if (!stop && trackers.includes(trackerId)) stop = onCallState(onStateChange);
      } catch {
        // Without permission to read the phone state, the call still works but is not tracked.
      }
    },
    dispose() {
      removeTracker();
      stop?.();
      stop = undefined;
      current = undefined;
    },
  };
}

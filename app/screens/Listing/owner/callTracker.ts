import { addSelfCRM, increment } from '@/app/api/listing';
import { noop } from '@/app/core/helpers';
import type { ShownListing } from '@/app/domain';
import { type CallState, onCallState } from '@/platform/calls';

const MIN_ANSWERED_DURATION = 30000;
const MIN_CONTACT_DURATION = 5000;

// The call trackers of all open screens on which the user has started a call, the latest last. Every tracker
// is notified of every phone call, but only the latest tracker counts the call.
let trackers: object[] = [];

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

  const getOtherTrackers = () => trackers.filter((tracker) => tracker !== trackerId);

  return {
    /** Tracks the next phone calls as calls about `listing`. Needs the permission to read the phone state. */
    start(listing: ShownListing) {
      calledListing = listing;
      trackers = [...getOtherTrackers(), trackerId];
      stop ??= onCallState(onStateChange);
    },
    dispose() {
      trackers = getOtherTrackers();
      stop?.();
      stop = undefined;
      current = undefined;
    },
  };
}

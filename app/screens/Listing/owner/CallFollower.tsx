import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { logScreen } from '@/app/core/analytics';
import type { ShownListing } from '@/app/domain';
import { createCallTracker } from './callTracker';
import { RateUserPopup } from './RateUserPopup';

const FollowCall = createContext<((listing: ShownListing) => void) | undefined>(undefined);

/**
 * Follows the calls placed from the contact buttons inside it and asks how they went.
 * It outlives a step to a neighbour: a call goes on while its caller reads further.
 */
export function CallFollower({ children }: { children: ReactNode }) {
  const [call, setCall] = useState<{ listing: ShownListing; endedAt: number }>();
  // What is being written about an earlier call comes first.
  const [tracker] = useState(() =>
    createCallTracker((listing) => setCall((current) => current ?? { listing, endedAt: Date.now() })),
  );
  useEffect(() => tracker.dispose, [tracker]);
  useEffect(() => logScreen('user_rating_data'), []);

  return (
    <FollowCall value={tracker.start}>
      {children}
      {call && (
        <RateUserPopup
          key={call.endedAt}
          listing={call.listing}
          // A review that is taken late does not close the next one.
          onDone={() => setCall((current) => (current === call ? undefined : current))}
        />
      )}
    </FollowCall>
  );
}

export const useFollowCall = () => useContext(FollowCall);

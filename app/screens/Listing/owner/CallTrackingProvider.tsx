import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { logScreen } from '@/app/core/analytics';
import type { ShownListing } from '@/app/domain';
import { createCallTracker } from './callTracker';
import { RateUserPopup } from './RateUserPopup';

const CallTrackingContext = createContext<((listing: ShownListing) => void) | undefined>(undefined);

/**
 * Tracks calls to advertisers that start from buttons inside this provider, and asks the user to rate the
 * advertiser afterwards. Must stay mounted when the user swipes to another listing, because the call may
 * still continue.
 */
export function CallTrackingProvider({ children }: { children: ReactNode }) {
  const [call, setCall] = useState<{ listing: ShownListing; endedAt: number }>();
  // Opens the rating dialog after an answered phone call, unless the dialog for an earlier call is still
  // open.
  const [tracker] = useState(() =>
    createCallTracker((listing) => setCall((current) => current ?? { listing, endedAt: Date.now() })),
  );
  useEffect(() => tracker.dispose, [tracker]);
  useEffect(() => logScreen('user_rating_data'), []);

  return (
    <CallTrackingContext value={tracker.start}>
      {children}
      {call && (
        <RateUserPopup
          key={call.endedAt}
          listing={call.listing}
          // Closes only the dialog for this phone call. The dialog for a later phone call may already be
          // open.
          onDone={() => setCall((current) => (current === call ? undefined : current))}
        />
      )}
    </CallTrackingContext>
  );
}

export const useTrackCallAndAskForRating = () => useContext(CallTrackingContext);

import { createContext, type ReactNode, useCallback, useContext, useEffect, useState } from 'react';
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
  const [called, setCalled] = useState<ShownListing>();
  const [rated, setRated] = useState<ShownListing>();
  const [tracker] = useState(() =>
    createCallTracker((answered) => {
      setCalled(answered);
      setRated(answered);
    }),
  );
  useEffect(() => tracker.dispose, [tracker]);
  useEffect(() => logScreen('user_rating_data'), []);

  const follow = useCallback(
    (listing: ShownListing) => {
      setCalled(listing);
      tracker.start(listing);
    },
    [tracker],
  );

  return (
    <FollowCall value={follow}>
      {children}
      {called && (
        <RateUserPopup
          listing={called}
          visible={called === rated}
          // A review that is taken late does not close the next one.
          onDone={() => setRated((current) => (current === called ? undefined : current))}
        />
      )}
    </FollowCall>
  );
}

export const useFollowCall = () => useContext(FollowCall);

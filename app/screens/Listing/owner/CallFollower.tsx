import { createContext, type ReactNode, useCallback, useContext, useEffect, useState } from 'react';
import { logScreen } from '@/app/core/analytics';
import type { ShownListing } from '../types';
import { createCallTracker } from './callTracker';
import { RateUserPopup } from './RateUserPopup';

const FollowCall = createContext<((listing: ShownListing) => void) | undefined>(undefined);

/**
 * Follows the calls placed from the contact buttons inside it and asks how they went.
 * It outlives a step to a neighbour: a call goes on while its caller reads further.
 */
export function CallFollower({ children }: { children: ReactNode }) {
  const [called, setCalled] = useState<ShownListing>();
  const [isRating, setIsRating] = useState(false);
  const [tracker] = useState(() =>
    createCallTracker((answered) => {
      setCalled(answered);
      setIsRating(true);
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
      {called && <RateUserPopup listing={called} visible={isRating} setVisible={setIsRating} />}
    </FollowCall>
  );
}

export const useFollowCall = () => useContext(FollowCall);

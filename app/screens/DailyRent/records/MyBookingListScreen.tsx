import { useEffect, useEffectEvent } from 'react';
import { AppLayout } from '@/app/components';
import { showIdentityRequiredDialog } from '@/app/components/auth/identity';
import { useGetIsCurrentScreen } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';
import { BookingTabs } from './BookingTabs';

// Asks the user to verify their identity. Users who decline still see their bookings, because booking doesn't
// require a verified identity.
function useIdentityPrompt() {
  const isCurrentScreen = useGetIsCurrentScreen();
  const { user, isIamVerified } = useUser();

  const prompt = useEffectEvent(() => {
    if (!isIamVerified && isCurrentScreen()) showIdentityRequiredDialog({ desiredService: 'daily_rent' });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run again when another user signs in
  useEffect(() => prompt(), [user]);
}

export function MyBookingListScreen() {
  useIdentityPrompt();
  return (
    <AppLayout headerText={strings('my_bookings')} backgroundColor={colors.GRAY_01}>
      <BookingTabs />
    </AppLayout>
  );
}

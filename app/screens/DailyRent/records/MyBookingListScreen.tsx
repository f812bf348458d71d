import { useEffect, useEffectEvent } from 'react';
import { AppLayout } from '@/app/components';
import { askForIdentity } from '@/app/components/auth/identity';
import { useIsCurrentScreen } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';
import { BookingTabs } from './BookingTabs';

// The lists show all the same: whoever has booked without a proven identity finds the booking.
function useIdentityPrompt() {
  const isCurrentScreen = useIsCurrentScreen();
  const { user, isIamVerified } = useUser();

  const prompt = useEffectEvent(() => {
    if (!isIamVerified && isCurrentScreen()) askForIdentity({ desiredService: 'daily_rent' });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked again with each change of the user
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

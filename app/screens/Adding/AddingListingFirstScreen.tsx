import BadgeCheck from 'lucide-react-native/icons/badge-check';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Megaphone from 'lucide-react-native/icons/megaphone';
import Search from 'lucide-react-native/icons/search';
import Stamp from 'lucide-react-native/icons/stamp';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { checkAndRequestPermission } from '@/app/core/permissions';
import { useCurrentLocation, useUser } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, TarvikText, toast } from '@/ui-kit';
import { type Choice, ChoiceCard } from './ChoiceCard';
import { useStartAddingListing } from './useStartAddingListing';

// Asks for the location permission, and sends the device's location to the server, because the new listing is
// probably near this location.
function useReportLocation() {
  const { fetchLocation } = useCurrentLocation({
    enabled: false,
    askForLocation: true,
    uniqueQueryId: 'AddingListingFirstScreen',
    forceUpdate: true,
  });
  const fetch = useRef(fetchLocation);
  useEffect(() => {
    checkAndRequestPermission('android.permission.ACCESS_FINE_LOCATION').then(
      () => fetch.current(),
      () => toast({ type: 'error', body: strings('location_required_to_add_listing') }),
    );
  }, []);
}

function useChoices(): Record<'listings' | 'requests', Choice[]> {
  const { navigate } = useAppNavigation();
  const { user } = useUser();
  const flows = useStartAddingListing();
  return {
    listings: [
      {
        icon: BadgeCheck,
        title: 'add_licensed_listing',
        description: 'add_licensed_listing_note',
        onPress: () => flows.startLicensed(Boolean(user)),
      },
      {
        icon: Stamp,
        title: 'add_listing_by_tarvik',
        description: 'add_listing_by_tarvik_note',
        onPress: flows.startLicenceService,
      },
      {
        icon: CalendarDays,
        title: 'add_daily_rent_listing',
        description: 'add_daily_rent_listing_note',
        onPress: () => flows.startDailyRent(Boolean(user)),
      },
    ],
    requests: [
      {
        icon: Megaphone,
        title: 'add_marketing_requests',
        description: 'add_marketing_requests_note',
        onPress: flows.startRequest,
      },
      {
        icon: Search,
        title: 'add_search_request',
        description: 'add_search_request_note',
        onPress: () => navigate('MyOrdersScreen'),
      },
    ],
  };
}

const Heading = ({ text }: { text: TranslationKey }) => (
  <TarvikText type="subtitle-2" isHeading customStyle={styles.heading}>
    {strings(text)}
  </TarvikText>
);

export function AddingListingFirstScreen() {
  useReportLocation();
  const { listings, requests } = useChoices();
  return (
    <AppLayout headerText={strings('add_new_listing')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={styles.page}>
        <TarvikText textAlign="center" color={colors.GRAY_05}>
          {strings('what_type_of_service')}
        </TarvikText>
        <Heading text="listings" />
        {listings.map((choice) => (
          <ChoiceCard key={choice.title} {...choice} />
        ))}
        <Heading text="requests" />
        {requests.map((choice) => (
          <ChoiceCard key={choice.title} {...choice} />
        ))}
      </ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16, paddingBottom: 32 },
  heading: { marginTop: 8 },
});

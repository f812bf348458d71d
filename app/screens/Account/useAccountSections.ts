import Activity from 'lucide-react-native/icons/activity';
import Building from 'lucide-react-native/icons/building-2';
import Landmark from 'lucide-react-native/icons/landmark';
import UserCog from 'lucide-react-native/icons/user-cog';
import UsersRound from 'lucide-react-native/icons/users-round';
import type { CardRow, CardSectionProps } from '@/app/components';
import { signOutAndOpenMap } from '@/app/components/user';
import { logUserAction } from '@/app/core/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { openGlobalModal, useUser } from '@/app/state';

function onLogout() {
  // Log the events before signing out: afterwards they would have no user.
  logUserAction('logout');
  logAdjustEvent('logout');
  signOutAndOpenMap();
}

function useOfficeRows(): CardRow[] {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { isPremiumOrProfessional, hasAds, isIamVerified } = useUser();
  const rows: CardRow[] = [];

  if (isPremiumOrProfessional) {
    rows.push(
      { label: 'control_panel', onPress: () => openUrl(appConfig.dashboardUri) },
      { label: 'my_neighborhood', onPress: () => navigate('NeighborhoodScreen') },
      { label: 'office_location', onPress: () => dispatch(openGlobalModal({ type: 'office-location' })) },
    );
  }
  if (hasAds) {
    rows.push({
      label: 'verify_your_office',
      onPress: () => {
        if (isIamVerified) dispatch(openGlobalModal({ type: 'verify-office' }));
        else navigate('IAMLoginScreen', { desiredService: 'verify_office', returnTo: 'AccountScreen' });
      },
    });
  }
  if (isIamVerified) {
    rows.push({ label: 'add_fal_license', onPress: () => navigate('BMLConfirmationScreen') });
  }
  return rows;
}

export function useAccountSections(): CardSectionProps[] {
  const { navigate } = useAppNavigation();
  const { hasDailyRentable } = useUser();
  const officeRows = useOfficeRows();

  const bookingRows: CardRow[] = hasDailyRentable
    ? [{ label: 'reservation_logs', onPress: () => navigate('MyListingsBookingListScreen') }]
    : [];

  const sections: CardSectionProps[] = [
    {
      title: 'activity',
      icon: Activity,
      rows: [
        {
          label: 'my_ads',
          description: 'my_ads_description',
          onPress: () => navigate('UserListingScreen'),
        },
        {
          label: 'my_orders',
          description: 'my_orders_description',
          onPress: () => navigate('MyOrdersScreen'),
        },
        {
          label: 'my_bookings',
          description: 'my_bookings_description',
          onPress: () => navigate('MyBookingListScreen'),
        },
      ],
    },
    {
      title: 'clients',
      icon: UsersRound,
      rows: [...bookingRows, { label: 'my_clients', onPress: () => navigate('CRMClientsScreen') }],
    },
    { title: 'offices', icon: Building, rows: officeRows },
    {
      title: 'financial_information',
      icon: Landmark,
      rows: [
        { label: 'payments', onPress: () => navigate('PaymentHistoryScreen') },
        { label: 'financial_settings', onPress: () => navigate('UpdateFinancialSettingsScreen') },
        { label: 'manage_cards', onPress: () => navigate('PaymentCardsScreen') },
      ],
    },
    {
      title: 'account_management',
      icon: UserCog,
      rows: [
        { label: 'update_profile', onPress: () => navigate('UpdateProfileScreen') },
        { label: 'change_password', onPress: () => navigate('UpdatePasswordScreen') },
        { label: 'change_phone', onPress: () => navigate('ChangeMobileScreen') },
        { label: 'logout', isWarning: true, onPress: onLogout },
      ],
    },
  ];
  return sections.filter(({ rows }) => rows.length);
}

import { AppLayout } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { useAppRoute } from '@/app/core/navigation';
import { MyListings } from '@/app/screens/MyListings';
import { strings } from '@/app/texts';

export const CRMSelectListingScreen = checkAuth(function CRMSelectListingScreen() {
  const { onSelect } = useAppRoute<'CRMSelectListingScreen'>().params;
  return (
    <AppLayout headerText={strings('my_ads')}>
      <MyListings onListingPress={onSelect} />
    </AppLayout>
  );
});

import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet } from 'react-native';
import { AppLayout } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { TarvikButton, TopAppBar } from '@/ui-kit';
import { MyListings } from './MyListings';

export function UserListingScreen() {
  const { navigate } = useAppNavigation();
  const addListing = (
    <TarvikButton
      type="outline"
      title={strings('add_listing')}
      icon={Plus}
      containerStyle={styles.add}
      onPress={() => navigate('AddingListingFirstScreen')}
    />
  );
  return (
    <AppLayout customHeader={<TopAppBar text={strings('my_ads')} right={addListing} />}>
      <MyListings />
    </AppLayout>
  );
}

const styles = StyleSheet.create({ add: { borderWidth: 0, paddingHorizontal: 0 } });

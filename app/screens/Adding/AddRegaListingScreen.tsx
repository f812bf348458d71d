import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Megaphone from 'lucide-react-native/icons/megaphone';
import Stamp from 'lucide-react-native/icons/stamp';
import { ScrollView } from 'react-native';
import { AppLayout } from '@/app/components';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';
import { ChoiceCard } from './ChoiceCard';
import { useStartAddingListing } from './useStartAddingListing';

export function AddRegaListingScreen() {
  const { isIamVerified, isEmployee } = useUser();
  const flows = useStartAddingListing();
  return (
    <AppLayout headerText={strings('add_listing')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={{ gap: 12, padding: 16 }}>
        <ChoiceCard
          icon={BadgeCheck}
          title="add_licensed_listing"
          description="add_licensed_listing_note"
          onPress={() => flows.startLicensed(Boolean(isIamVerified || isEmployee))}
        />
        <ChoiceCard
          icon={Stamp}
          title="issue_license"
          description="issue_license_note"
          onPress={flows.startLicenceService}
        />
        <ChoiceCard
          icon={Megaphone}
          title="add_marketing_requests"
          description="add_marketing_requests_note"
          onPress={flows.startRequest}
        />
      </ScrollView>
    </AppLayout>
  );
}

import Megaphone from 'lucide-react-native/icons/megaphone';
import Plus from 'lucide-react-native/icons/plus';
import { FlatList } from 'react-native';
import { getSovCampaigns } from '@/app/api/campaigns';
import { AppLayout, SubmitButton, useOnReturnToScreen } from '@/app/components';
import { EmptyStateNotice, LoadingOrError, toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';
import { CampaignCard } from './CampaignCard';

export function ListingCampaignsListScreen() {
  const { navigate, push } = useAppNavigation();
  const query = useSignedInQuery({
    queryKey: ['getSovCampaigns'],
    queryFn: async () => asList((await getSovCampaigns())?.list),
  });
  const request = toRequestState(query, 'campaigns_not_loaded');
  // Reload on return: the user may have added or changed a campaign on another screen.
  useOnReturnToScreen(request.retry);

  return (
    <AppLayout headerText={strings('campaigns')} backgroundColor={colors.GRAY_01}>
      <FlatList
        data={query.data ?? []}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CampaignCard
            item={item}
            onPress={() => navigate('CampaignDetailsScreen', { sovCampaignId: item.id })}
          />
        )}
        ListEmptyComponent={
          <LoadingOrError
            request={request}
            empty={<EmptyStateNotice icon={Megaphone} hint={strings('no_campaigns')} />}
          />
        }
      />
      <SubmitButton
        icon={Plus}
        title={strings('add_sov_campaign')}
        onPress={() => push('AddCampaignLandingScreen')}
      />
    </AppLayout>
  );
}

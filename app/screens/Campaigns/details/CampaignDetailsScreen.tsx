import Megaphone from 'lucide-react-native/icons/megaphone';
import { ScrollView } from 'react-native';
import { AppLayout, useOnReturnToScreen } from '@/app/components';
import { EmptyStateNotice, LoadingOrError, toRequestState } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, Loader } from '@/ui-kit';
import { useCampaignDetails } from '../useCampaignDetails';
import { CampaignActions } from './CampaignActions';
import { CampaignFacts } from './CampaignFacts';
import { CampaignStatsTable } from './CampaignStatsTable';

export function CampaignDetailsScreen() {
  const { sovCampaignId } = useAppRoute<'CampaignDetailsScreen'>().params;
  const query = useCampaignDetails(sovCampaignId);
  const request = toRequestState(query, 'campaign_not_loaded');
  useOnReturnToScreen(request.retry);
  // Hides cached details while loading: an outdated status would offer the wrong actions.
  const details = query.isFetching || query.isError ? undefined : query.data;

  return (
    // The title stays Arabic when the app is in English.
    <AppLayout headerText="الحملة" backgroundColor={colors.GRAY_01}>
      {details ? (
        <>
          <ScrollView>
            <CampaignFacts details={details} />
            <CampaignStatsTable details={details} />
          </ScrollView>
          <CampaignActions details={details} />
        </>
      ) : (
        <LoadingOrError
          request={request}
          placeholder={<Loader overlay />}
          empty={<EmptyStateNotice icon={Megaphone} title={strings('error_not_found')} />}
        />
      )}
    </AppLayout>
  );
}

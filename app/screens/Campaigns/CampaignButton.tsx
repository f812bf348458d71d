import Megaphone from 'lucide-react-native/icons/megaphone';
import { ServiceLinkCard } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { isPubliclyVisible, type ListingFields } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { ListingCampaignsDetailsButton } from './ListingCampaignsDetailsButton';

/**
 * Button that opens the listing's campaign, or the form that creates one. Without a listing, the button opens
 * the list of all campaigns.
 */
export function CampaignButton({ listing }: { listing?: ListingFields }) {
  const { navigate, push } = useAppNavigation();
  const { user, isListingOwner } = useUser();
  if (!user?.can_sov) return null;
  if (listing && !(listing.published && isListingOwner(listing))) return null;
  if (listing?.sov_campaign_id)
    return <ListingCampaignsDetailsButton sovCampaignId={listing.sov_campaign_id} />;
  if (listing && !isPubliclyVisible(listing)) return null;
  return (
    <ServiceLinkCard
      icon={Megaphone}
      title={strings('campaigns')}
      description={strings('promote_listing_desc')}
      onPress={() =>
        listing ? push('AddCampaignLandingScreen', { listing }) : navigate('ListingCampaignsListScreen')
      }
    />
  );
}

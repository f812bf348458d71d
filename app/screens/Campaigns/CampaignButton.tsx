import Megaphone from 'lucide-react-native/icons/megaphone';
import { EntryCard } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { isInSight, type ListingFields } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { ListingCampaignsDetailsButton } from './ListingCampaignsDetailsButton';

/** Offers to promote the listing, or shows its campaign. Without a listing it leads to all campaigns. */
export function CampaignButton({ listing }: { listing?: ListingFields }) {
  const { navigate, push } = useAppNavigation();
  const { user, isListingOwner } = useUser();
  if (!user?.can_sov) return null;
  if (listing && !(listing.published && isListingOwner(listing))) return null;
  if (listing?.sov_campaign_id)
    return <ListingCampaignsDetailsButton sovCampaignId={listing.sov_campaign_id} />;
  if (listing && !isInSight(listing)) return null;
  return (
    <EntryCard
      icon={Megaphone}
      title={strings('campaigns')}
      description={strings('promote_listing_desc')}
      onPress={() =>
        listing ? push('AddCampaignLandingScreen', { listing }) : navigate('ListingCampaignsListScreen')
      }
    />
  );
}

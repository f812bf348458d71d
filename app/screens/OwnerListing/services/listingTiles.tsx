import BadgeCheck from 'lucide-react-native/icons/badge-check';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import ListPlus from 'lucide-react-native/icons/list-plus';
import PhoneOff from 'lucide-react-native/icons/phone-off';
import Rocket from 'lucide-react-native/icons/rocket';
import Sparkles from 'lucide-react-native/icons/sparkles';
import UsersRound from 'lucide-react-native/icons/users-round';
import { generateOTP } from '@/app/api/users';
import { useSubmit } from '@/app/components';
import { openWebsiteSignedIn } from '@/app/components/auth';
import { useGetIsListingShown } from '@/app/components/listing';
import { useAppNavigation } from '@/app/core/navigation';
import { MutationFailedError } from '@/app/core/request';
import { useAppDispatch } from '@/app/core/store';
import { isPubliclyVisible, type ShownListing } from '@/app/domain';
import type { ListingSectionProps } from '@/app/screens/Listing';
import { openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { FEATURE_LISTING_PATH } from './featureListingPath';
import { ServiceTile } from './ServiceTile';

interface TileProps {
  listing: ShownListing;
}

type DetailsTileProps = Pick<
  ListingSectionProps,
  'listing' | 'listingDetails' | 'isListingDetailsLoading' | 'refetchListingDetails'
>;

/**
 * Returns props for a tile whose data is missing. Pressing the tile loads the data again. The tile is never
 * hidden, so that the other tiles don't move.
 */
const getPendingTileProps = ({
  isListingDetailsLoading: isBusy,
  refetchListingDetails,
}: DetailsTileProps) => ({
  isBusy,
  onPress: isBusy ? undefined : refetchListingDetails,
});

export function WebFeatureButton({ listing }: TileProps) {
  const isStillShown = useGetIsListingShown(listing.id);
  const { submit } = useSubmit(['generateOTP', listing.id], async () => {
    const code = await generateOTP();
    if (!code) throw new MutationFailedError(strings('error_something_wrong'));
    if (isStillShown()) openWebsiteSignedIn(FEATURE_LISTING_PATH, code);
  });
  return <ServiceTile title="add_featured" icon={Sparkles} onPress={submit} />;
}

export function ExtendedListingButton({ categoryId, listingId }: { categoryId: number; listingId: number }) {
  const { navigate } = useAppNavigation();
  return (
    <ServiceTile
      title="more_features"
      icon={ListPlus}
      onPress={() => navigate('MoreFeaturesInputScreen', { categoryId, listingId })}
    />
  );
}

export function ReportCallButton({ listing }: TileProps) {
  const dispatch = useAppDispatch();
  return (
    <ServiceTile
      title="report_annoying_call"
      icon={PhoneOff}
      onPress={() => dispatch(openGlobalModal({ type: 'report-annoying-calls', params: { listing } }))}
    />
  );
}

export function ListingStatsButton(details: DetailsTileProps) {
  const { navigate } = useAppNavigation();
  const { listing, listingDetails, refetchListingDetails } = details;
  if (!refetchListingDetails) return null;
  return (
    <ServiceTile
      title="listing_stats"
      icon={ChartColumn}
      {...(listingDetails
        ? { onPress: () => navigate('ListingStatsScreen', { listing, listingDetails }) }
        : getPendingTileProps(details))}
    />
  );
}

export function BoostListingButton({ listing }: TileProps) {
  const dispatch = useAppDispatch();
  if (!isPubliclyVisible(listing)) return null;
  const params = { listingId: listing.id, category: listing.category };
  return (
    <ServiceTile
      title="promote_ad"
      icon={Rocket}
      onPress={() => dispatch(openGlobalModal({ type: 'boost-listing', params }))}
    />
  );
}

export function GroupHousingButton({ listing }: TileProps) {
  const dispatch = useAppDispatch();
  if (listing.gh_id) return null;
  return (
    <ServiceTile
      title="add_gh_screen_title"
      icon={UsersRound}
      onPress={() => dispatch(openGlobalModal({ type: 'group-housing', params: { listing } }))}
    />
  );
}

export function UniqueListingButton(details: DetailsTileProps) {
  const dispatch = useAppDispatch();
  const { listing, listingDetails, refetchListingDetails } = details;
  const { unique_listing } = listingDetails ?? listing;
  if (unique_listing) return <ServiceTile title="listing_is_unique" icon={BadgeCheck} />;
  if (!isPubliclyVisible(listing)) return null;
  const openVerificationInfo =
    (listingDetails || !refetchListingDetails) &&
    (() =>
      dispatch(openGlobalModal({ type: 'listing-verification-info', params: { listing, listingDetails } })));
  return (
    <ServiceTile
      title="unique_listing"
      icon={BadgeCheck}
      {...(openVerificationInfo ? { onPress: openVerificationInfo } : getPendingTileProps(details))}
    />
  );
}

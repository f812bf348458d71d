import ChartColumn from 'lucide-react-native/icons/chart-column';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { DailyRentExtendedFields, ListingScreenDivider } from '@/app/components/listing';
import { InlineRequestError } from '@/app/components/lists';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { spacing, TarvikButton } from '@/ui-kit';
import { ListingBiddingSection } from './bidding/ListingBiddingSection';
import { ListingDescription } from './details/ListingDescription';
import { ListingDetails } from './details/ListingDetails';
import { ListingLocationMap } from './location/ListingLocationMap';
import { InstallmentPaymentsSection } from './main/InstallmentPaymentsSection';
import { ListingMainDetails } from './main/ListingMainDetails';
import { ReportListingButton } from './modals/ReportListingButton';
import { ListingOwner } from './owner/ListingOwner';
import { ListingCommentsList } from './questions/ListingCommentsList';
import { GenericLoanSection } from './services/GenericLoanSection';
import { RealStateServices } from './services/RealStateServices';
import { RelatedAd } from './services/RelatedAd';
import type { ListingSectionProps } from './types';

const MainDivider = () => <ListingScreenDivider margin={styles.mainDivider} />;

function Description({ listing, hideUnpublishedInfo, isDailyRentable }: ListingSectionProps) {
  if (!listing.content || hideUnpublishedInfo) return isDailyRentable ? null : <ListingScreenDivider />;
  return <ListingDescription content={listing.content} />;
}

function FullStatsButton({ listing, isDailyRentable }: ListingSectionProps) {
  const { navigate } = useAppNavigation();
  if (isDailyRentable) return null;
  return (
    <TarvikButton
      type="outline"
      title={strings('listing_full_stats')}
      icon={ChartColumn}
      containerStyle={styles.stats}
      onPress={() => navigate('ListingFullStatsScreen', { listing })}
    />
  );
}

const LoadingError = ({ request }: ListingSectionProps) =>
  request ? <InlineRequestError request={request} /> : null;

const UnitRules = ({ listing, isDailyRentable }: ListingSectionProps) =>
  isDailyRentable ? <DailyRentExtendedFields listing={listing} /> : null;

// Divider below the questions. Not needed if the owner and location sections are hidden: the divider above
// the report button is then enough.
const QuestionsDivider = ({ hideUnpublishedInfo }: ListingSectionProps) =>
  hideUnpublishedInfo ? null : <ListingScreenDivider />;

const Advertiser = ({ listing, isOwner, isDailyRentable, hideUnpublishedInfo }: ListingSectionProps) =>
  isDailyRentable || hideUnpublishedInfo ? null : <ListingOwner listing={listing} isOwner={isOwner} />;

const Location = ({ listing, hideUnpublishedInfo }: ListingSectionProps) =>
  hideUnpublishedInfo ? null : <ListingLocationMap listing={listing} />;

const Services = ({ listing, isDailyRentable }: ListingSectionProps) =>
  isDailyRentable ? null : (
    <View>
      <ListingScreenDivider />
      <RealStateServices listing={listing} />
    </View>
  );

const Related = ({ listing, showRelatedAds }: ListingSectionProps) =>
  showRelatedAds ? <RelatedAd listing={listing} /> : null;

/** Sections of the listing screen below the photos, from top to bottom. */
export const sections = {
  main: ListingMainDetails,
  mainDivider: MainDivider,
  bidding: ListingBiddingSection,
  details: ListingDetails,
  loadingError: LoadingError,
  description: Description,
  stats: FullStatsButton,
  payments: InstallmentPaymentsSection,
  loan: GenericLoanSection,
  questions: ListingCommentsList,
  questionsDivider: QuestionsDivider,
  advertiser: Advertiser,
  location: Location,
  unitRules: UnitRules,
  reportDivider: () => <ListingScreenDivider />,
  report: ReportListingButton,
  services: Services,
  related: Related,
} satisfies Record<string, ComponentType<ListingSectionProps>>;

const styles = StyleSheet.create({
  mainDivider: { ...spacing.mt1, ...spacing.mb2 },
  stats: { ...spacing.mx4, ...spacing.mt4 },
});

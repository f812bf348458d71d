import ChartColumn from 'lucide-react-native/icons/chart-column';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { DailyRentExtendedFields, ListingScreenDivider } from '@/app/components/listing';
import { FailedRequest } from '@/app/components/lists';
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

const Divider = () => <ListingScreenDivider />;
const MainEnd = () => <ListingScreenDivider margin={styles.mainEnd} />;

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

const Incomplete = ({ request }: ListingSectionProps) =>
  request ? <FailedRequest request={request} /> : null;

const UnitRules = ({ listing, isDailyRentable }: ListingSectionProps) =>
  isDailyRentable ? <DailyRentExtendedFields listing={listing} /> : null;

const Bidding = ({ listing }: ListingSectionProps) => <ListingBiddingSection listing={listing} />;

const Loan = ({ listing, hideUnpublishedInfo }: ListingSectionProps) => (
  <GenericLoanSection listing={listing} hideUnpublishedInfo={hideUnpublishedInfo} />
);

const Questions = ({ listing }: ListingSectionProps) => <ListingCommentsList listing={listing} />;

// Neither advertiser nor place follow: the report button has a line of its own.
const QuestionsEnd = ({ hideUnpublishedInfo }: ListingSectionProps) =>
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

const Report = ({ listing }: ListingSectionProps) => <ReportListingButton listing={listing} />;

/** The page below the pictures, from top to bottom. */
export const sections = {
  main: ListingMainDetails,
  mainEnd: MainEnd,
  bidding: Bidding,
  details: ListingDetails,
  incomplete: Incomplete,
  description: Description,
  stats: FullStatsButton,
  payments: InstallmentPaymentsSection,
  loan: Loan,
  questions: Questions,
  questionsEnd: QuestionsEnd,
  advertiser: Advertiser,
  location: Location,
  unitRules: UnitRules,
  reportStart: Divider,
  report: Report,
  services: Services,
  related: Related,
} satisfies Record<string, ComponentType<ListingSectionProps>>;

const styles = StyleSheet.create({
  mainEnd: { ...spacing.mt1, ...spacing.mb2 },
  stats: { ...spacing.mx4, ...spacing.mt4 },
});

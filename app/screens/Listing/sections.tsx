import ChartColumn from 'lucide-react-native/icons/chart-column';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { Dimensions, spacing, TarvikButton, TarvikText } from '@/ui-kit';
import { DailyRentExtendedFields } from './details/DailyRentExtendedFields';
import { ListingDetails } from './details/ListingDetails';
import { ListingTitle } from './details/ListingTitle';
import { InstallmentPaymentsSection } from './main/InstallmentPaymentsSection';
import { ListingMainDetails } from './main/ListingMainDetails';
import { ReportListingButton } from './modals/ReportListingButton';
import { ListingScreenDivider } from './page/ListingScreenDivider';
import type { ListingSectionProps } from './types';

const Divider = () => <ListingScreenDivider />;

function Description({ listing, hideUnpublishedInfo }: ListingSectionProps) {
  if (!listing.content || hideUnpublishedInfo) return <ListingScreenDivider />;
  return (
    <View>
      <ListingTitle>{strings('ad_detail_more_input')}</ListingTitle>
      <TarvikText type="body-2" customStyle={styles.description}>
        {listing.content}
      </TarvikText>
    </View>
  );
}

function FullStatsButton({ listing, isDailyRentable, isOwner }: ListingSectionProps) {
  const { navigate } = useAppNavigation();
  if (isDailyRentable && !isOwner) return null;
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

const UnitRules = ({ listing, isDailyRentable }: ListingSectionProps) =>
  isDailyRentable ? <DailyRentExtendedFields listing={listing} /> : null;

const Report = ({ listing }: ListingSectionProps) => <ReportListingButton listing={listing} />;

/** The page below the pictures, from top to bottom. */
export const sections: Record<string, ComponentType<ListingSectionProps>> = {
  main: ListingMainDetails,
  mainEnd: Divider,
  details: ListingDetails,
  description: Description,
  stats: FullStatsButton,
  payments: InstallmentPaymentsSection,
  unitRules: UnitRules,
  reportStart: Divider,
  report: Report,
};

const styles = StyleSheet.create({
  description: { lineHeight: 20 * Dimensions.sizeRatio, ...spacing.px4 },
  stats: { ...spacing.mx4, ...spacing.mt4 },
});

import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { useSubmit } from '@/app/components';
import { useShowSuccessAndLeaveForm } from '@/app/components/form';
import { ListingSummary } from '@/app/components/listing';
import { useAppRoute } from '@/app/core/navigation';
import { AddingListingLayout } from '@/app/screens/Adding';
import { REGA_REPLICATION_STEPS, restartSearch } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, Loader, rounded, spacing, TarvikText } from '@/ui-kit';
import { findOwnListingByLicense, replicateNhcListing } from './operations';
import { RegaDataTable } from './RegaDataTable';
import { useRegisterAdWithRegaOrGoBack } from './useRegisterAdWithRegaOrGoBack';

export function ReplicateRegaDetailScreen() {
  const { listing, licenseNumber, advertiserId } = useAppRoute<'ReplicateRegaDetailScreen'>().params;
  const { record, isLoading } = useRegisterAdWithRegaOrGoBack(licenseNumber, advertiserId);
  const endForm = useShowSuccessAndLeaveForm(['ReplicateRegaIDScreen', 'ReplicateRegaDetailScreen']);
  const copy = useSubmit(['replicateNhcListing', listing.id], async () => {
    const license = { ad_license_number: licenseNumber, advertiser_id: advertiserId };
    const existingCopy = await findOwnListingByLicense(licenseNumber, listing.id);
    if (!existingCopy) await replicateNhcListing({ listing_id: listing.id, ...license });
    restartSearch();
    endForm('copy_success');
  });
  const isBusy = isLoading || copy.isPending;

  return (
    <AddingListingLayout
      headerText={strings('detail_confirmation')}
      progress={{ currentPage: 2, totalPages: REGA_REPLICATION_STEPS }}
      hideExitButton
      contentContainerStyle={spacing.py3}
      isScreenLoading={isBusy}
      onNext={record ? copy.submit : undefined}
    >
      <ListingSummary listing={listing} disabled showRefresh={false} />
      {isBusy && <Loader />}
      {!isBusy && record && (
        <View style={spacing.px4}>
          <View style={styles.note}>
            <Info size={20} color={colors.WHITE} fill={colors.BLUE} />
            <TarvikText type="body-2" containerStyle={styles.text}>
              {strings('replicate_ad_caption')}
            </TarvikText>
          </View>
          <RegaDataTable regaData={record} firstRowIsWhite />
        </View>
      )}
    </AddingListingLayout>
  );
}

const styles = StyleSheet.create({
  note: {
    ...rounded.sm,
    ...spacing.p3,
    ...spacing.my3,
    flexDirection: 'row',
    gap: 8,
    backgroundColor: colors.BLUE_01,
  },
  text: { flex: 1 },
});

import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { useSubmit } from '@/app/components';
import { useEndForm } from '@/app/components/form';
import { ListingSummary } from '@/app/components/listing';
import { useAppRoute } from '@/app/core/navigation';
import { AddingListingLayout } from '@/app/screens/Adding';
import { REGA_REPLICATION_STEPS, searchAgain } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, Loader, rounded, spacing, TarvikText } from '@/ui-kit';
import { findLicensed, replicateNhcListing } from './operations';
import { RegaDataTable } from './RegaDataTable';
import { useRegisterAdWithRega } from './useRegisterAdWithRega';

export function ReplicateRegaDetailScreen() {
  const { listing, licenseNumber, advertiserId } = useAppRoute<'ReplicateRegaDetailScreen'>().params;
  const { record, isLoading } = useRegisterAdWithRega(licenseNumber, advertiserId);
  const endForm = useEndForm(['ReplicateRegaIDScreen', 'ReplicateRegaDetailScreen']);
  const copy = useSubmit(['replicateNhcListing', listing.id], async () => {
    const license = { ad_license_number: licenseNumber, advertiser_id: advertiserId };
    const isThere = await findLicensed(licenseNumber, listing.id);
    if (!isThere) await replicateNhcListing({ listing_id: listing.id, ...license });
    searchAgain();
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

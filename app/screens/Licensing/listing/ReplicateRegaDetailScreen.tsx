import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { useOrder } from '@/app/components';
import { ListingSummary } from '@/app/components/listing';
import { resetToMap, useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { showFailure } from '@/app/core/request';
import { AddingListingLayout } from '@/app/screens/Adding';
import { REGA_REPLICATION_STEPS, searchAgain } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, Loader, rounded, spacing, TarvikText, toast } from '@/ui-kit';
import { replicateNhcListing } from './operations';
import { RegaDataTable } from './RegaDataTable';
import { useRegaRecord } from './useRegaRecord';

export function ReplicateRegaDetailScreen() {
  const { listing, licenseNumber, advertiserId } = useAppRoute<'ReplicateRegaDetailScreen'>().params;
  const { goBack } = useAppNavigation();
  const { record, isLoading } = useRegaRecord(licenseNumber, advertiserId);
  const copy = useOrder('replicateNhcListing', async () => {
    const license = { ad_license_number: licenseNumber, advertiser_id: advertiserId };
    const created = await replicateNhcListing({ listing_id: listing.id, ...license });
    if (!created) return showFailure(strings('error_something_wrong'));
    searchAgain();
    resetToMap();
    toast({ body: strings('copy_success') });
  });
  const isBusy = isLoading || copy.isPending;

  return (
    <AddingListingLayout
      headerText={strings('detail_confirmation')}
      progress={{ currentPage: 2, totalPages: REGA_REPLICATION_STEPS }}
      hideExitButton
      contentContainerStyle={spacing.py3}
      onPrev={goBack}
      isScreenLoading={isBusy}
      onNext={record ? copy.order : undefined}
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

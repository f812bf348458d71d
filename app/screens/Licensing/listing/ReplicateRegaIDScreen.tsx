import { useState } from 'react';
import { View } from 'react-native';
import { ListingSummary } from '@/app/components/listing';
import { useAppNavigation, useAppRoute, useMarkUnsavedInput } from '@/app/core/navigation';
import { AddingListingLayout } from '@/app/screens/Adding';
import { REGA_REPLICATION_STEPS } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing } from '@/ui-kit';
import { LicenseFields } from './LicenseFields';

/** Lets the user enter a new ad license, so that a listing with an expired license can be published again. */
export function ReplicateRegaIDScreen() {
  const { listing } = useAppRoute<'ReplicateRegaIDScreen'>().params;
  const { navigate } = useAppNavigation();
  const [license, setLicense] = useState({ licenseNumber: '', advertiserId: '' });
  useMarkUnsavedInput(license);
  const isComplete = Boolean(license.licenseNumber && license.advertiserId);
  return (
    <AddingListingLayout
      headerText={strings('add_listing')}
      progress={{ currentPage: 1, totalPages: REGA_REPLICATION_STEPS }}
      hideExitButton
      contentContainerStyle={spacing.py3}
      onNext={isComplete ? () => navigate('ReplicateRegaDetailScreen', { ...license, listing }) : undefined}
    >
      <ListingSummary listing={listing} disabled showRefresh={false} />
      <View style={spacing.px4}>
        <LicenseFields {...license} onChange={(field, text) => setLicense({ ...license, [field]: text })} />
      </View>
    </AddingListingLayout>
  );
}

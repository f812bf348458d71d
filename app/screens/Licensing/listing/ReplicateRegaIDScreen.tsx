import { useState } from 'react';
import { View } from 'react-native';
import { ListingSummary } from '@/app/components/listing';
import { useAppNavigation, useAppRoute, useUnsavedInput } from '@/app/core/navigation';
import { AddingListingLayout } from '@/app/screens/Adding';
import { REGA_REPLICATION_STEPS } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing } from '@/ui-kit';
import { LicenseFields } from './LicenseFields';

/** Names the new license under which a closed listing is published again. */
export function ReplicateRegaIDScreen() {
  const { listing } = useAppRoute<'ReplicateRegaIDScreen'>().params;
  const { navigate } = useAppNavigation();
  const [typed, setTyped] = useState({ licenseNumber: '', advertiserId: '' });
  useUnsavedInput(typed);
  const isComplete = Boolean(typed.licenseNumber && typed.advertiserId);
  return (
    <AddingListingLayout
      headerText={strings('add_listing')}
      progress={{ currentPage: 1, totalPages: REGA_REPLICATION_STEPS }}
      hideExitButton
      contentContainerStyle={spacing.py3}
      onNext={isComplete ? () => navigate('ReplicateRegaDetailScreen', { ...typed, listing }) : undefined}
    >
      <ListingSummary listing={listing} disabled showRefresh={false} />
      <View style={spacing.px4}>
        <LicenseFields {...typed} onChange={(field, text) => setTyped({ ...typed, [field]: text })} />
      </View>
    </AddingListingLayout>
  );
}

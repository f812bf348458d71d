import { useState } from 'react';
import { reportUniqueListing } from '@/app/api/listing';
import { AppLayout, SubmitButton, useSubmit } from '@/app/components';
import { useShowSuccessAndLeaveForm } from '@/app/components/form';
import { parseListingNumber } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute, useMarkUnsavedInput } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, FormBody, spacing, TarvikTextInput } from '@/ui-kit';

/**
 * Lets the owner of a "unique listing" report another listing of the same property. A unique listing should
 * be the only one of its property. The user enters the number of the other listing.
 */
export function ReportUniqueListingScreen() {
  const { listing } = useAppRoute<'ReportUniqueListingScreen'>().params;
  const { goBack } = useAppNavigation();
  const endForm = useShowSuccessAndLeaveForm();
  const [listingNumber, setListingNumber] = useState('');
  useMarkUnsavedInput(listingNumber);
  const reported_listing_id = parseListingNumber(listingNumber) ?? 0;

  const { submit, isPending, isSending } = useSubmit(['reportUniqueListing', listing.id], async () => {
    await reportUniqueListing({ listing_id: listing.id, reported_listing_id });
    endForm('unique_listing_report_success', goBack);
  });

  return (
    <AppLayout headerText={strings('unique_listing_report_screen')} backgroundColor={colors.WHITE}>
      <FormBody
        contentContainerStyle={spacing.p4}
        isSending={isSending}
        footer={
          <SubmitButton
            type="outline"
            title={strings('unique_listing_report_send')}
            disabled={!reported_listing_id}
            loading={isPending}
            onPress={submit}
          />
        }
      >
        <TarvikTextInput
          keyboardType="number-pad"
          title={strings('unique_listing_report_desc')}
          value={listingNumber}
          onChangeText={setListingNumber}
        />
      </FormBody>
    </AppLayout>
  );
}

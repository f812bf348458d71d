import { useState } from 'react';
import { reportUniqueListing } from '@/app/api/listing';
import { AppLayout, SubmitButton, useSubmit } from '@/app/components';
import { useEndForm } from '@/app/components/form';
import { readListingNumber } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute, useUnsavedInput } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, FormBody, spacing, TarvikTextInput } from '@/ui-kit';

/** Reports by its number a listing that copies the user's unique one. */
export function ReportUniqueListingScreen() {
  const { listing } = useAppRoute<'ReportUniqueListingScreen'>().params;
  const { goBack } = useAppNavigation();
  const endForm = useEndForm();
  const [typed, setTyped] = useState('');
  useUnsavedInput(typed);
  const reported_listing_id = readListingNumber(typed) ?? 0;

  const { submit, isPending, isSending } = useSubmit(['reportUniqueListing', listing.id], async () => {
    await reportUniqueListing({ listing_id: listing.id, reported_listing_id });
    endForm('unique_listing_report_success', goBack);
  });

  return (
    <AppLayout headerText={strings('unique_listing_report_screen')} backgroundColor={colors.WHITE}>
      <FormBody
        contentContainerStyle={spacing.p4}
        isSending={isSending}
        bar={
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
          value={typed}
          onChangeText={setTyped}
        />
      </FormBody>
    </AppLayout>
  );
}

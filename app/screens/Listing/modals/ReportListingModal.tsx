import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ReportReason, reportAd } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { logUserAction } from '@/app/core/analytics';
import { type ModalParams, useAppNavigation, useMarkUnsavedInput } from '@/app/core/navigation';
import { MutationFailedError } from '@/app/core/request';
import type { ShownListing } from '@/app/domain';
import { useCloseModal, useReportedListings } from '@/app/state';
import { strings } from '@/app/texts';
import { FieldLock, spacing, TarvikButton, TarvikCheckbox, TarvikTextArea, toast } from '@/ui-kit';

const reasons: ReportReason[] = [
  'wrong_price',
  'wrong_location',
  'expired_listing',
  'rega_noncompliance',
  'other',
];
const MIN_TEXT_LENGTH = 6;
const needsText = (reason?: ReportReason) => reason === 'other' || reason === 'rega_noncompliance';

function useReport({ id }: ShownListing) {
  const { resetToMap } = useAppNavigation();
  const closeModal = useCloseModal();
  const { addToReportedListing } = useReportedListings();
  return useSubmit(['reportAd', id], async (reason: ReportReason, content: string) => {
    const isAccepted = await reportAd({ id, reason, content });
    if (isAccepted === null) throw new MutationFailedError(strings('error_something_wrong'));
    if (!isAccepted) {
      closeModal();
      throw new MutationFailedError(strings('ad_already_reported'));
    }
    toast({ body: strings('ad_reported') });
    addToReportedListing(id);
    closeModal();
    resetToMap();
  });
}

export function ReportListingModal({ listing }: ModalParams<'report-listing'>) {
  const { navigate } = useAppNavigation();
  const [reason, setReason] = useState<ReportReason>();
  const [content, setContent] = useState('');
  useMarkUnsavedInput(content);
  const report = useReport(listing);

  function send() {
    if (!reason) return;
    if (needsText(reason) && content.trim().length < MIN_TEXT_LENGTH) {
      return toast({ type: 'error', body: strings('report_reason') });
    }
    logUserAction('report_item', { value: reason });
    report.submit(reason, content);
  }

  return (
    <View style={styles.column}>
      <FieldLock isLocked={report.isSending}>
        {reasons.map((value) => (
          <TarvikCheckbox
            key={value}
            value={reason === value}
            onValueChange={(isChosen) => setReason(isChosen ? value : undefined)}
          >
            {strings(value)}
          </TarvikCheckbox>
        ))}
        {needsText(reason) && (
          <TarvikTextArea placeholder={strings('report_reason')} value={content} onChangeText={setContent} />
        )}
      </FieldLock>
      <TarvikButton
        type="outline"
        color="attention"
        title={strings('report_ad')}
        disabled={!reason}
        loading={report.isPending}
        onPress={send}
      />
      <TarvikButton
        type="outline"
        color="attention"
        title={strings('report_unique_listing')}
        loading={report.isPending}
        onPress={() => navigate('SelectMyUniqueListingScreen', { listing })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12, ...spacing.p4 } });

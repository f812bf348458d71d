import { StyleSheet, View } from 'react-native';
import type { ModalParams } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import {
  FieldLock,
  spacing,
  TarvikButton,
  TarvikButtonsGroup,
  TarvikCheckbox,
  TarvikTextInput,
} from '@/ui-kit';
import { type Media, useReportAnnoyingCall } from './useReportAnnoyingCall';

/** Lets an owner report an annoying call about a listing. */
export function ReportAnnoyingCallModal({ listing }: ModalParams<'report-annoying-calls'>) {
  const report = useReportAnnoyingCall(listing.id);
  return (
    <View style={styles.column}>
      <FieldLock isLocked={report.isSending}>
        <TarvikTextInput
          title={strings('phone_number')}
          placeholder={strings('enter_here')}
          keyboardType="phone-pad"
          value={report.phone}
          onChangeText={report.setPhone}
        />
        <TarvikButtonsGroup
          items={report.calledViaChoices}
          value={report.media}
          onChangeSelection={({ value }) => report.setMedia(value as Media)}
        />
        {report.reasonChoices.map(({ label, value }) => (
          <TarvikCheckbox
            key={value}
            value={report.reason === value}
            onValueChange={() => report.chooseReason(value)}
          >
            {label}
          </TarvikCheckbox>
        ))}
        {report.reason === 'OTHER' && (
          <TarvikTextInput title={strings('other')} value={report.note} onChangeText={report.setNote} />
        )}
      </FieldLock>
      <TarvikButton
        type="outline"
        color="attention"
        title={strings('send')}
        disabled={!report.isComplete}
        loading={report.isPending}
        onPress={report.send}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12, ...spacing.p4 } });

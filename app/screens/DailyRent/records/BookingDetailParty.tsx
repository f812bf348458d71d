import { LabelValueRow } from '@/app/components';
import { callNumber, openUrl } from '@/app/core/helpers';
import { shortFormat, strings } from '@/app/texts';
import { TwoToneTable } from '@/ui-kit';
import type { BookingRecord } from '../operations';
import { TableTitle } from '../TableTitle';

// Builds a mailto link. Encodes everything except the "@", so that a
// manipulated email address can't add a subject or another recipient.
const mailTo = (address: string) => `mailto:${encodeURIComponent(address).replace('%40', '@')}`;

export function BookingDetailParty({
  headerTitle,
  booking,
}: {
  headerTitle: string;
  booking: BookingRecord;
}) {
  const { payment_date, partyDetails } = booking;
  const { party_name, party_phone, party_email } = partyDetails ?? {};
  return (
    <TwoToneTable>
      <TableTitle title={headerTitle} />
      <LabelValueRow label={strings('name')} value={party_name} />
      {Boolean(party_phone) && (
        <LabelValueRow
          label={strings('phone')}
          value={`0${party_phone}`}
          onPress={() => callNumber(party_phone)}
        />
      )}
      {party_email ? (
        <LabelValueRow
          label={strings('email')}
          value={party_email}
          onPress={() => openUrl(mailTo(party_email))}
        />
      ) : null}
      <LabelValueRow
        label={strings('payment_date')}
        value={payment_date ? shortFormat(payment_date) : '---'}
      />
    </TwoToneTable>
  );
}

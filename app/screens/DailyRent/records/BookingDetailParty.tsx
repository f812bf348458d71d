import { ValueBeside } from '@/app/components';
import { callNumber, openUrl } from '@/app/core/helpers';
import { shortFormat, strings } from '@/app/texts';
import { TwoToneTable } from '@/ui-kit';
import { InfoTitle } from '../InfoTitle';
import type { BookingRecord } from '../operations';

// All but the "@": an address from outside must not add a subject or a second receiver.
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
      <InfoTitle title={headerTitle} />
      <ValueBeside label={strings('name')} value={party_name} />
      {Boolean(party_phone) && (
        <ValueBeside
          label={strings('phone')}
          value={`0${party_phone}`}
          onPress={() => callNumber(party_phone)}
        />
      )}
      {party_email ? (
        <ValueBeside
          label={strings('email')}
          value={party_email}
          onPress={() => openUrl(mailTo(party_email))}
        />
      ) : null}
      <ValueBeside label={strings('payment_date')} value={payment_date ? shortFormat(payment_date) : '---'} />
    </TwoToneTable>
  );
}

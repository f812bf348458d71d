import { useState } from 'react';
import { reportAnnoyingCall } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import { useCloseModal } from '@/app/state';
import { strings } from '@/app/texts';
import type { Variables } from '@/contract/document';
import { toast } from '@/ui-kit';

type Report = Variables<'REPORT_ANNOYING_CALL'>;
export type Media = Report['media'];
type Reason = Report['reason'];

export function useReportAnnoyingCall(listingId: number) {
  const [phone, setPhone] = useState('');
  const [media, setMedia] = useState<Media>('CALL');
  const [reason, setReason] = useState<Reason>('ANNOYING_CALL');
  const [note, setNote] = useState<string>('ANNOYING_CALL');
  useMarkUnsavedInput(phone);
  useMarkUnsavedInput(note);

  const closeModal = useCloseModal();
  const {
    submit: send,
    isPending,
    isSending,
  } = useSubmit(['reportCall', listingId], async () => {
    await reportAnnoyingCall({ phone, listingId, media, reason, note });
    toast({ body: strings('annoying_call_reported') });
    closeModal();
  });

  const calledViaChoices: { label: string; value: Media }[] = [
    { label: strings('call'), value: 'CALL' },
    { label: strings('whatsapp'), value: 'WHATS_APP' },
    { label: strings('other'), value: 'OTHER' },
  ];
  const reasonChoices: { label: string; value: Reason }[] = [
    { label: strings('annoying_call'), value: 'ANNOYING_CALL' },
    { label: strings('fraud'), value: 'FRAUD' },
    { label: strings('illegal_marketer'), value: 'ILLEGAL_MARKETER' },
    { label: strings('remarketing_request'), value: 'REMARKETING_REQUEST' },
    { label: strings('other'), value: 'OTHER' },
  ];

  return {
    phone,
    setPhone,
    media,
    setMedia,
    reason,
    /** Selects a reason, which is also sent as the note. Only for "other", the user writes the note. */
    chooseReason(newReason: Reason) {
      setReason(newReason);
      setNote(newReason === 'OTHER' ? '' : newReason);
    },
    note,
    setNote,
    calledViaChoices,
    reasonChoices,
    isComplete: Boolean(phone.trim() && note.trim()),
    isPending,
    isSending,
    send,
  };
}

import type { TranslationKey } from '@/app/texts';

interface StatusTexts {
  /** Shown on the agreement's card. */
  label?: TranslationKey;
  /** Shown in a dialog when the user presses a card that opens no screen. */
  notice?: TranslationKey;
}

export const agreementStatusTexts: Partial<Record<string, StatusTexts>> = {
  pending_wathq: { label: 'agent_verification_waiting_property_verification' },
  pending_agreement_information: { label: 'agent_verification_waiting_agreement_info' },
  pending_second_acceptance: {
    label: 'agent_verification_is_waiting_second_part',
    notice: 'agent_verification_is_waiting_second_part',
  },
  pending_owner_verification: {
    label: 'agent_verification_owner_verification',
    notice: 'agent_verification_owner_verification',
  },
  rejected: { label: 'agent_verification_rejected', notice: 'agent_verification_is_rejected' },
  ended: { label: 'agent_verification_ended', notice: 'agent_verification_ended' },
};

import { settings } from '@/app/core/settings';
import { parametersOf, readMessage } from './tokenization';

export interface Outcome {
  isPaid: boolean;
  message?: string;
}

function hostOf(address: string) {
  try {
    return new URL(address).hostname;
  } catch {
    return '';
  }
}

/**
 * What the address of a page tells about the payment: nothing while the card's bank still asks.
 * Its pages may name our domain in their own addresses, so only the host counts.
 */
export function readOutcome(address: string): Outcome | undefined {
  const { successful, status, response_message } = parametersOf(address);
  if (!successful && status && response_message) {
    return { isPaid: false, message: readMessage(response_message) };
  }
  const isOurs = `.${hostOf(address)}`.endsWith(`.${settings.paymentDomain}`);
  return isOurs || successful ? { isPaid: successful === 'true' } : undefined;
}

import { settings } from '@/app/core/settings';
import { decodeGatewayMessage, getUndecodedUrlParams } from './tokenization';

export interface PaymentOutcome {
  isPaid: boolean;
  message?: string;
}

function getHostname(url: string) {
  try {
    return new URL(url).hostname;
  } catch {
    return '';
  }
}

/**
 * Reads the payment outcome from a page's URL. Returns undefined while the bank is still asking the user to
 * confirm. Compares only the host, because the bank's URLs may contain our domain as a parameter.
 */
export function getPaymentOutcome(url: string): PaymentOutcome | undefined {
  const { successful, status, response_message } = getUndecodedUrlParams(url);
  if (!successful && status && response_message) {
    return { isPaid: false, message: decodeGatewayMessage(response_message) };
  }
  const isOurs = `.${getHostname(url)}`.endsWith(`.${settings.paymentDomain}`);
  return isOurs || successful ? { isPaid: successful === 'true' } : undefined;
}

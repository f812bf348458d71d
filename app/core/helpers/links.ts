import { strings } from '@/app/texts';
import { copyText } from '@/platform/clipboard';
import { openAllowedUrl } from '@/platform/linking';
import { type ShareOptions, shareContent } from '@/platform/share';
import { toast } from '@/ui-kit';
import { deviceInfo } from '../config';
import { settings } from '../settings';

export async function openUrl(url?: string | null) {
  if (!url) return;
  try {
    await openAllowedUrl(url);
  } catch {
    // Does nothing: the URL has a forbidden scheme, or no app on the device can open it.
  }
}

export async function callNumber(phone?: string | number | null) {
  const number = String(phone ?? '').trim();
  if (number) await openUrl(`tel:${number.startsWith('5') ? `0${number}` : number}`);
}

export async function openMailToSupport() {
  if (!settings.supportEmail) return;
  const body = `${strings('contact_email_premessage')}${strings('version', { version: deviceInfo.version })}`;
  await openUrl(`mailto:${settings.supportEmail}?subject=${strings('contact_email_title')}&body=${body}`);
}

export async function share(options: ShareOptions, onError?: () => void) {
  const shared = await shareContent(options).catch(() => false);
  if (!shared) onError?.();
  return shared;
}

export async function copy(value?: string | number | null) {
  if (!value) return;
  try {
    await copyText(String(value));
    toast({ body: strings('copied') });
  } catch {
    // Browsers may deny access to the clipboard.
    toast({ type: 'error', body: strings('error_something_wrong') });
  }
}

export const notFoundToast = () => toast({ type: 'error', body: strings('error_not_found') });

import { escapeHtml, renderSimplePage } from '../site';
import type { World } from '../world';
import { findPendingPayment } from './charge';

const texts = {
  ar: {
    title: 'تأكيد عملية الدفع',
    question: 'هل تؤكد دفع هذا المبلغ إلى ترفيك؟',
    card: 'البطاقة',
    currency: 'ريال',
    confirm: 'تأكيد الدفع',
    refuse: 'رفض',
  },
  en: {
    title: 'Confirm your payment',
    question: 'Do you confirm this payment to Tarvik?',
    card: 'Card',
    currency: 'SAR',
    confirm: 'Confirm payment',
    refuse: 'Refuse',
  },
};

const buttonStyle =
  'font:inherit;width:100%;padding:.75rem;margin-top:.75rem;border-radius:.5rem;border:1px solid #1b6b4f;';

/** Renders the simulated page on which the cardholder's bank asks to confirm a payment. */
export function renderPaymentConfirmationPage(world: World, key: string) {
  const pending = findPendingPayment(world, key);
  if (!pending) return undefined;
  const { context, payment } = pending;
  const { title, question, card, currency, confirm, refuse } = texts[context.language];
  const button = (answer: string, text: string, colors: string) =>
    `<button onclick="location.replace('/gateway/challenge/${key}/${answer}')" style="${buttonStyle}${colors}">${text}</button>`;
  return renderSimplePage(
    title,
    `<p>${question}</p>
<p style="font-size:1.6rem;margin:.5rem 0"><b>${payment.amount / 100} ${currency}</b></p>
<p style="color:#616e7c">${card} <bdi dir="ltr">•••• ${escapeHtml(payment.card.masked.slice(-4))}</bdi></p>
${button('confirm', confirm, 'background:#1b6b4f;color:#fff')}${button('refuse', refuse, 'background:#fff;color:#1b6b4f')}`,
    context.language,
  );
}

import { asText, cardPage } from '../site';
import type { World } from '../world';
import { findChallenge } from './charge';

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

const look =
  'font:inherit;width:100%;padding:.75rem;margin-top:.75rem;border-radius:.5rem;border:1px solid #1b6b4f;';

/** Plays the page of the card's bank. */
export function challengePage(world: World, key: string) {
  const challenge = findChallenge(world, key);
  if (!challenge) return undefined;
  const { context, order } = challenge;
  const { title, question, card, currency, confirm, refuse } = texts[context.language];
  const button = (answer: string, text: string, colours: string) =>
    `<button onclick="location.replace('/gateway/challenge/${key}/${answer}')" style="${look}${colours}">${text}</button>`;
  return cardPage(
    title,
    `<p>${question}</p>
<p style="font-size:1.6rem;margin:.5rem 0"><b>${order.amount / 100} ${currency}</b></p>
<p style="color:#616e7c">${card} <bdi dir="ltr">•••• ${asText(order.card.masked.slice(-4))}</bdi></p>
${button('confirm', confirm, 'background:#1b6b4f;color:#fff')}${button('refuse', refuse, 'background:#fff;color:#1b6b4f')}`,
    context.language,
  );
}

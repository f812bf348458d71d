import { settings } from '@/app/core/settings';
import { getPaymentOutcome } from './getPaymentOutcome';

const paymentDomain = settings.paymentDomain;

test.each([
  [`https://bank.example/3ds?return=https://${paymentDomain}/done`, undefined],
  [`https://${paymentDomain}.bank.example/`, undefined],
  [`https://not${paymentDomain}/`, undefined],
  ['https://bank.example/unsuccessful=true', undefined],
  [`https://${paymentDomain}/done`, { isPaid: false }],
  [`https://www.${paymentDomain}/done?successful=true`, { isPaid: true }],
  ['https://bank.example/?a=1&successful=true#end', { isPaid: true }],
  ['https://bank.example/?successful=truely', { isPaid: false }],
  [
    'https://bank.example/?status=13&response_message=Card%20refused%2C%',
    { isPaid: false, message: 'Card%20refused%2C%' },
  ],
  ['https://bank.example/?status=13&response_message=%D8%B1%D9%81%D8%B6', { isPaid: false, message: 'رفض' }],
])('reads the payment outcome from %s', (address, outcome) =>
  expect(getPaymentOutcome(address)).toEqual(outcome),
);

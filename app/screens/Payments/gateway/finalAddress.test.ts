import { settings } from '@/app/core/settings';
import { readOutcome } from './finalAddress';

const own = settings.paymentDomain;

test.each([
  [`https://bank.example/3ds?return=https://${own}/done`, undefined],
  [`https://${own}.bank.example/`, undefined],
  [`https://not${own}/`, undefined],
  ['https://bank.example/unsuccessful=true', undefined],
  [`https://${own}/done`, { isPaid: false }],
  [`https://www.${own}/done?successful=true`, { isPaid: true }],
  ['https://bank.example/?a=1&successful=true#end', { isPaid: true }],
  ['https://bank.example/?successful=truely', { isPaid: false }],
  [
    'https://bank.example/?status=13&response_message=Card%20refused%2C%',
    { isPaid: false, message: 'Card%20refused%2C%' },
  ],
  ['https://bank.example/?status=13&response_message=%D8%B1%D9%81%D8%B6', { isPaid: false, message: 'رفض' }],
])('%s', (address, outcome) => expect(readOutcome(address)).toEqual(outcome));

import { asText, cardPage } from '../../site';
import { dateOf, type World } from '../../world';
import { paymentsOf } from './settle';

/** Asked for with the login in the address, as the web site does it. In both languages, as tax law asks. */
export function invoicePage(world: World, query: URLSearchParams) {
  const title = 'فاتورة ضريبية<br>Tax invoice';
  const user = world.findLogin(query.get('token'));
  const payment = paymentsOf(world, user?.user_id, query.get('type') === 'recurring_fee').find(
    ({ id }) => String(id) === query.get('payment_id'),
  );
  if (!payment) return cardPage(title, '<p>لا توجد فاتورة بهذا الرقم · Invoice not found</p>');
  const riyals = payment.amount / 100;
  const money = (value: number) => `<span style="white-space:nowrap">${value.toFixed(2)} ريال · SAR</span>`;
  const rows = [
    ['رقم الفاتورة<br>Invoice', payment.id],
    ['التاريخ<br>Date', dateOf(payment.time * 1000)],
    ['الخدمة<br>Service', `${payment.service.ar}<br>${payment.service.en}`],
    ['طريقة الدفع<br>Paid by', `${payment.via.ar}<br>${payment.via.en}`],
    ['ضريبة القيمة المضافة 15%<br>VAT', money(riyals - riyals / 1.15)],
    ['الإجمالي<br>Total', `<b>${money(riyals)}</b>`],
  ];
  const lines = rows.map(([label, value]) => `<tr><td>${label}<td style="padding:.5rem 0">${value}`).join('');
  return cardPage(
    title,
    `<p><b>${asText(user?.name ?? '')}</b></p><table style="width:100%;font-size:.9rem">${lines}</table>`,
  );
}

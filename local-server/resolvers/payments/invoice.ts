/*
 * Builds a tax invoice page for one payment of the user whose token is in the query. It reads the
 * same history as the fee lists, and shows a short notice if no payment matches.
 */
import { escapeHtml, renderSimplePage } from '../../site';
import { formatSaudiDate, type World } from '../../world';
import { getPayments } from './completePayment';

/** Renders an invoice in both languages, as tax law requires. The query contains the user's auth token. */
export function renderInvoice(world: World, query: URLSearchParams) {
  const title = 'فاتورة ضريبية<br>Tax invoice';
  const user = world.findUserByToken(query.get('token'));
  // The `type` picks the recurring or the one-time fees, so a correct id with the wrong type isn't
  // found. An unknown token leaves the user undefined, which matches no payments.
  const payment = getPayments(world, user?.user_id, query.get('type') === 'recurring_fee').find(
    ({ id }) => String(id) === query.get('payment_id'),
  );
  if (!payment) return renderSimplePage(title, '<p>لا توجد فاتورة بهذا الرقم · Invoice not found</p>');
  const riyals = payment.amount / 100;
  const formatMoney = (value: number) =>
    `<span style="white-space:nowrap">${value.toFixed(2)} ريال · SAR</span>`;
  // The total already includes VAT, so the tax is taken out of it: for 115 riyals, 115 - 115 /
  // 1.15 gives 15.00.
  const rows = [
    ['رقم الفاتورة<br>Invoice', payment.id],
    ['التاريخ<br>Date', formatSaudiDate(payment.time * 1000)],
    ['الخدمة<br>Service', `${payment.service.ar}<br>${payment.service.en}`],
    ['طريقة الدفع<br>Paid by', `${payment.via.ar}<br>${payment.via.en}`],
    ['ضريبة القيمة المضافة 15%<br>VAT', formatMoney(riyals - riyals / 1.15)],
    ['الإجمالي<br>Total', `<b>${formatMoney(riyals)}</b>`],
  ];
  // HTML lets `tr` and `td` go without closing tags, because the next cell or row ends them.
  const lines = rows.map(([label, value]) => `<tr><td>${label}<td style="padding:.5rem 0">${value}`).join('');
  return renderSimplePage(
    title,
    `<p><b>${escapeHtml(user?.name ?? '')}</b></p><table style="width:100%;font-size:.9rem">${lines}</table>`,
  );
}

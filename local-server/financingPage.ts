import { renderSimplePage } from './site';
import type { World } from './world';

const YEARS = 25;
const YEARLY_MARGIN = 0.0485;

/** Renders a placeholder for the financing partner's application page. */
export function renderFinancingPage(world: World, path: string) {
  const [, language = '', id] = /^financing\/(ar|en)\/(\d+)$/.exec(path) ?? [];
  const listing = world.readListing(Number(id));
  if (!listing) return undefined;
  const price = listing.price ?? 0;
  const monthly = Math.round((price * (1 + YEARLY_MARGIN * YEARS)) / (YEARS * 12));
  const translate = (ar: string, en: string) => (language === 'ar' ? ar : en);
  const riyals = (amount: number) => `<b>${amount.toLocaleString('en')} ${translate('ريال', 'SAR')}</b>`;
  const installment = translate(
    `القسط الشهري التقريبي لمدة ${YEARS} سنة`,
    `Approximate monthly installment over ${YEARS} years`,
  );
  return renderSimplePage(
    translate('طلب تمويل', 'Financing application'),
    `<p>${translate('الإعلان رقم', 'Listing')} ${id}</p><p>${translate('قيمة العقار', 'Property value')}: ${riyals(price)}</p>
<p>${installment}: ${riyals(monthly)}</p>`,
    language,
  );
}

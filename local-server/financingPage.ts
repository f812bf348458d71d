import { cardPage } from './site';
import type { World } from './world';

const YEARS = 25;
const MARGIN = 0.0485;

/** Stands for the page on which the financing partner takes applications for a home. */
export function financingPage(world: World, path: string) {
  const [, language = '', id] = /^financing\/(ar|en)\/(\d+)$/.exec(path) ?? [];
  const listing = world.readListing(Number(id));
  if (!listing) return undefined;
  const price = listing.price ?? 0;
  const monthly = Math.round((price * (1 + MARGIN * YEARS)) / (YEARS * 12));
  const say = (ar: string, en: string) => (language === 'ar' ? ar : en);
  const riyals = (amount: number) => `<b>${amount.toLocaleString('en')} ${say('ريال', 'SAR')}</b>`;
  const installment = say(
    `القسط الشهري التقريبي لمدة ${YEARS} سنة`,
    `Approximate monthly installment over ${YEARS} years`,
  );
  return cardPage(
    say('طلب تمويل', 'Financing application'),
    `<p>${say('الإعلان رقم', 'Listing')} ${id}</p><p>${say('قيمة العقار', 'Property value')}: ${riyals(price)}</p>
<p>${installment}: ${riyals(monthly)}</p>`,
    language,
  );
}

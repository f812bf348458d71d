import { cardPage } from './site';
import type { World } from './world';

const YEARS = 25;
const MARGIN = 0.0485;

/** Stands for the page on which the financing partner takes applications for a home. */
export function financingPage(world: World, path: string) {
  const id = Number(/^financing\/(\d+)$/.exec(path)?.[1]);
  const listing = id && world.readListing(id);
  if (!listing) return undefined;
  const price = listing.price ?? 0;
  const monthly = Math.round((price * (1 + MARGIN * YEARS)) / (YEARS * 12));
  const riyals = (amount: number) => `${amount.toLocaleString('en')} ريال`;
  return cardPage(
    'طلب تمويل',
    `<p>الإعلان رقم ${id}</p><p>قيمة العقار: <b>${riyals(price)}</b></p>
<p>القسط الشهري التقريبي لمدة ${YEARS} سنة: <b>${riyals(monthly)}</b></p>`,
  );
}

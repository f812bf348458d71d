import { findCategory } from './market/categories';
import { createListings } from './market/listings';
import { createPeople } from './market/people';
import { findDistrict } from './market/places';

const t = Date.now();
const p = createPeople(1.79e9 | 0);
const l = createListings(p, 1.79e9 | 0);
console.log(Date.now() - t, l.length, process.memoryUsage().heapUsed / 1e6);
for (const x of l.slice(1000, 1040))
  console.log(findCategory(x.category)?.en, x.price, x.area, x.beds, findDistrict(x.district_id)?.en);
const by: any = {};
for (const x of l) {
  (by[x.category] ??= []).push(x.price);
}
for (const k in by) {
  by[k].sort((a: any, b: any) => a - b);
  console.log(findCategory(+k)!.en, by[k].length, by[k][0], by[k][by[k].length >> 1], by[k].at(-1));
}

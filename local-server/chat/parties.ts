import type { Person } from '../records';

export const SUPPORT_ID = 165;
export const SYSTEM_ID = 0;
export const BOOKINGS_ID = 9;

const systemSenders: Record<number, { name: string; img: string }> = {
  [SYSTEM_ID]: { name: 'تطبيق ترفيك', img: 'tarvik.jpg' },
  [BOOKINGS_ID]: { name: 'حجوزات ترفيك', img: 'office-9.jpg' },
};

/** Returns the name and picture of a user or a system sender. */
export function getChatProfile({ people }: { people: Map<number, Person> }, id: number) {
  const person = people.get(id);
  if (!person) return systemSenders[id];
  return { name: person.name, img: person.img, phone: String(person.phone) };
}

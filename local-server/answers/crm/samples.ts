/*
 * Fills the broker's book with example clients, tasks and updates, dated relative to now so that
 * they look recent whenever the book is first opened. Each sample is paired with a person and
 * perhaps one of the broker's listings, then passed through the same addClient and addUpdate that
 * real entries use. What those do not accept, such as archived or done, is set on the new records
 * afterwards.
 */
import type { CrmPriorities } from '@/contract/generated/server';
import { DAY } from '../../market/people';
import { seconds, type World } from '../../world';
import { addClient, addUpdate, type Book, createBook } from './book';

const BROKER = 500000003;

interface Sample {
  step: string;
  priority: CrmPriorities;
  /** Counted from today; without an hour there is no reminder. */
  added: number;
  /**
   * The pair [1, 10] means tomorrow at ten, and [0, 17] today at five in the afternoon.
   */
  remind?: [day: number, hour: number];
  about?: string;
  /** The client came for a listing of the broker's. */
  hasListing?: boolean;
  category?: number;
  isDone?: boolean;
  isArchived?: boolean;
  updates?: { text: string; day: number; img?: string }[];
}

// The latest last.
const samples: Sample[] = [
  { step: 'تمت الصفقة', priority: 'low', added: -60, category: 2, isDone: true, isArchived: true },
  { step: 'أجّل الشراء إلى العام القادم', priority: 'normal', added: -41, category: 3, isArchived: true },
  { step: 'إرسال مخطط الأرض', priority: 'low', added: -20, category: 2, isDone: true },
  { step: 'البحث عن دور أرضي بحديقة', priority: 'normal', added: -15, category: 4, remind: [5, 11] },
  { step: 'التفاوض مع المالك على السعر', priority: 'high', added: -9, hasListing: true, remind: [1, 10] },
  { step: 'عرض معارض على شارع تجاري', priority: 'normal', added: -6, category: 8 },
  {
    step: 'زيارة الفيلا مع العائلة',
    priority: 'high',
    added: -4,
    hasListing: true,
    about: 'يفضل الاتصال بعد العصر',
    remind: [0, 17],
    updates: [
      { text: 'شاهد الفيلا وأعجبته، ويريد معرفة موعد التسليم', day: -2, img: 'living-7.jpg' },
      { text: 'اتفقنا على موعد الزيارة الثانية', day: -1 },
    ],
  },
  { step: 'إرسال ثلاث شقق قريبة من الجامعة', priority: 'normal', added: -1, category: 1, remind: [2, 9] },
];

/** The broker has worked with clients for a while; everybody else begins with an empty book. */
export function writeBook(world: World, userId: number): Book {
  const book = createBook();
  // When the broker's account does not exist the comparison fails as well, and the book stays
  // empty.
  if (world.findAccount(BROKER)?.user_id !== userId) return book;
  // Only named people without a type serve as clients, and the first 20 of them are passed over.
  const people = [...world.people.values()].filter(({ type, name }) => !type && name).slice(20);
  const ads = [...world.listings.values()].filter((listing) => listing.user_id === userId);
  const now = seconds();
  // Cuts off the part of the day that has passed, so reminder hours count from midnight UTC and
  // not from the current time.
  const today = now - (now % DAY);

  // The samples run from oldest to newest because each one is put at the front of the book.
  samples.forEach((sample, index) => {
    const { step, priority, added, remind, about, hasListing, category, updates = [] } = sample;
    // Every third person is taken: the sample at index 4 gets the one at 12. A sample for which
    // nobody is left is skipped.
    const person = people[index * 3];
    // The sample's own index picks the listing, so those at 4 and 6 need a fifth and a seventh
    // one. Without it the source becomes "other" and the category may be missing.
    const listing = hasListing ? ads[index] : undefined;
    if (!person) return;
    const client = { phone: `0${person.phone}`, name: person.name, about };
    const task = {
      title: step,
      priority,
      source: listing ? 'tarvik' : 'other',
      listing_id: listing?.id,
      listing_category: listing?.category ?? category,
      remind_time: remind && today + remind[0] * DAY + remind[1] * 3600,
    };
    // Days are negative for the past: -60 gives a client created sixty days ago.
    const { task_id } = addClient(book, { client, task }, now + added * DAY);
    // The client just added is at index 0, and so is its task, so this must happen before the next
    // sample is added.
    Object.assign(book.clients[0] ?? {}, { archived: Boolean(sample.isArchived) });
    if (sample.isDone) Object.assign(book.tasks[0] ?? {}, { status: 'done' });
    for (const { text, day, img } of updates) {
      addUpdate(book, { task_id: task_id ?? 0, title: text, img }, now + day * DAY);
    }
  });
  return book;
}

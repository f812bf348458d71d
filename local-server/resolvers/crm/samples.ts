/*
 * Fills the sample broker's client book with clients, tasks and updates dated relative to the
 * current day, and gives other users an empty one. The samples are run through the same functions
 * that serve real input, so ids and links between records come about in the same way. These
 * functions put new records in front, so the samples must be listed from oldest to newest.
 */
import type { CrmPriorities } from '@/contract/generated/server';
import { DAY } from '../../market/people';
import { nowInSeconds, type World } from '../../world';
import { addClient, addTaskUpdate, type ClientBook, createClientBook } from './book';

const BROKER = 500000003;

interface Sample {
  step: string;
  priority: CrmPriorities;
  /** Days from today, negative for the past. */
  addedDay: number;
  /**
   * The hour counts from the start of that day, so [1, 10] is ten hours into tomorrow.
   */
  remind?: [day: number, hour: number];
  about?: string;
  /** Whether the client asked about one of the broker's listings. */
  hasListing?: boolean;
  category?: number;
  isDone?: boolean;
  isArchived?: boolean;
  updates?: { text: string; day: number; img?: string }[];
}

// Oldest first.
const samples: Sample[] = [
  { step: 'تمت الصفقة', priority: 'low', addedDay: -60, category: 2, isDone: true, isArchived: true },
  { step: 'أجّل الشراء إلى العام القادم', priority: 'normal', addedDay: -41, category: 3, isArchived: true },
  { step: 'إرسال مخطط الأرض', priority: 'low', addedDay: -20, category: 2, isDone: true },
  { step: 'البحث عن دور أرضي بحديقة', priority: 'normal', addedDay: -15, category: 4, remind: [5, 11] },
  { step: 'التفاوض مع المالك على السعر', priority: 'high', addedDay: -9, hasListing: true, remind: [1, 10] },
  { step: 'عرض معارض على شارع تجاري', priority: 'normal', addedDay: -6, category: 8 },
  {
    step: 'زيارة الفيلا مع العائلة',
    priority: 'high',
    addedDay: -4,
    hasListing: true,
    about: 'يفضل الاتصال بعد العصر',
    remind: [0, 17],
    updates: [
      { text: 'شاهد الفيلا وأعجبته، ويريد معرفة موعد التسليم', day: -2, img: 'living-7.jpg' },
      { text: 'اتفقنا على موعد الزيارة الثانية', day: -1 },
    ],
  },
  { step: 'إرسال ثلاث شقق قريبة من الجامعة', priority: 'normal', addedDay: -1, category: 1, remind: [2, 9] },
];

/** Creates a user's client book. Only the sample broker starts with clients. */
export function createUserClientBook(world: World, userId: number): ClientBook {
  const book = createClientBook();
  // If the broker's account isn't found, the comparison fails for everyone and all books start
  // empty.
  if (world.findSampleAccount(BROKER)?.user_id !== userId) return book;
  const people = [...world.people.values()].filter(({ type, name }) => !type && name).slice(20);
  const listings = [...world.listings.values()].filter((listing) => listing.user_id === userId);
  const now = nowInSeconds();
  const today = now - (now % DAY);

  samples.forEach((sample, index) => {
    const { step, priority, addedDay, remind, about, hasListing, category, updates = [] } = sample;
    // Steps of three give each sample a different person: the first takes person 0, the eighth
    // person 21.
    const person = people[index * 3];
    // Uses the sample's own position, so the fifth sample takes the broker's fifth listing. If
    // there is none, the source becomes 'other' and the sample's own category, if any, is used.
    const listing = hasListing ? listings[index] : undefined;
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
    const { task_id } = addClient(book, { client, task }, now + addedDay * DAY);
    // `addClient` has just put this client and its task at the front, so index 0 is the right
    // record. Adding anything in between would mark the wrong one.
    Object.assign(book.clients[0] ?? {}, { archived: Boolean(sample.isArchived) });
    if (sample.isDone) Object.assign(book.tasks[0] ?? {}, { status: 'done' });
    for (const { text, day, img } of updates) {
      // Comes after `addClient` because the update takes its client from the stored task.
      addTaskUpdate(book, { task_id: task_id ?? 0, title: text, img }, now + day * DAY);
    }
  });
  return book;
}

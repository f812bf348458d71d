import type { Thread } from '@/contract/generated/server';
import { accounts } from '../market/accounts';
import { createRandom, type Random } from '../random';
import type { StoredListing } from '../records';
import type { World } from '../world';
import { begin, type Conversation } from './conversation';
import { BOOKINGS, SUPPORT, SYSTEM } from './parties';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

// The one who asks begins, and both take turns.
const talks = [
  [
    'السلام عليكم، هل العقار ما زال متاحًا؟',
    'وعليكم السلام، نعم متاح.',
    'متى أقدر أشوفه؟',
    'اليوم بعد العصر إن ناسبك.',
    'ممتاز، أكون عندكم الساعة 5.',
  ],
  ['هل السعر قابل للتفاوض؟', 'في حدود المعقول بعد المعاينة.', 'تمام، أتواصل معك نهاية الأسبوع.'],
  ['كم عمر البناء؟', 'أربع سنوات، والضمانات سارية.', 'شكرًا لك'],
  ['Hello, is the rent paid monthly?', 'أهلًا، الدفع كل ستة أشهر أو سنوي.', 'OK, thank you'],
  ['هل يوجد مصعد وموقف خاص؟', 'نعم، مصعد وموقفان في القبو.'],
  ['ممكن الموقع بالضبط؟', 'خلف جامع الراجحي، وأرسل لك الإحداثيات وقت الزيارة.', 'الله يعطيك العافية'],
];

interface Line {
  from: number;
  time: number;
  written: Partial<Thread>;
}

function record(from: number, to: number, lines: Line[]): Conversation {
  const conversation = begin(from, to);
  conversation.messages = lines.map(({ from: sender_id, time, written }) => ({
    msg_id: conversation.id,
    sender_id,
    send_time: time,
    content: '',
    ...written,
  }));
  return conversation;
}

/** Somebody asks about a listing; the last words lie `age` back. */
function inquiry(random: Random, asker: number, owner: number, listingId: number | undefined, age: number) {
  const about = listingId ? [`بخصوص إعلانك رقم #${listingId}`] : [];
  const words = [...about, ...random.pick(talks)];
  const end = Date.now() - age;
  const conversation = record(
    asker,
    owner,
    words.map((content, index) => ({
      from: (index - about.length) % 2 === 1 ? owner : asker,
      time: end - (words.length - 1 - index) * random.whole(2, 9) * MINUTE,
      written: { content },
    })),
  );
  if (listingId) conversation.listings = [listingId];
  return conversation;
}

// Weeks of messages between the seeker and the broker: more than one page holds.
function longTalk(random: Random, seeker: number, broker: number) {
  const lines = Array.from({ length: 24 }, () =>
    random.pick(talks).map((content, turn) => ({ content, from: turn % 2 ? broker : seeker })),
  ).flat();
  return record(
    seeker,
    broker,
    lines.map(({ content, from }, index) => ({
      from,
      time: Date.now() - 2 * HOUR - (lines.length - index) * 5 * HOUR,
      written: index % 9 === 7 ? { content: 'رسالة صوتية', payload: 'sample.mp4' } : { content },
    })),
  );
}

function fromTheApp(userId: number, index: number) {
  const welcome = record(SYSTEM, userId, [
    {
      from: SYSTEM,
      time: Date.now() - 20 * DAY,
      written: {
        content: 'أهلًا بك في ترفيك! أكمل ملفك من #حسابي ووثّق حسابك من #توثيق-الحساب ليصل إليك العملاء بثقة.',
      },
    },
    {
      from: SYSTEM,
      time: Date.now() - 3 * DAY - index * HOUR,
      written: {
        content: 'مشاريع جديدة في مدينتك بانتظارك.',
        buttons: [
          { name: 'المشاريع العقارية', link: '#المشاريع-العقارية' },
          { name: 'الإيجار اليومي', link: '#daily_rent' },
        ],
      },
    },
  ]);
  const support = record(SUPPORT, userId, [
    {
      from: SUPPORT,
      time: Date.now() - 12 * DAY,
      written: { content: 'مرحبًا، فريق خدمة العملاء في خدمتك في أي وقت.' },
    },
  ]);
  const bookings = record(BOOKINGS, userId, [
    {
      from: BOOKINGS,
      time: Date.now() - 6 * DAY,
      written: { content: 'عروض نهاية الأسبوع للإيجار اليومي وصلت. #الإيجار-اليومي' },
    },
  ]);
  return [welcome, support, bookings];
}

/** What the people whom anybody can sign in as have in their lists from the start. */
export function sampleConversations(world: World): Conversation[] {
  const random = createRandom(165);
  random.next();
  const listings = [...world.listings.values()];
  const users = accounts.flatMap(({ phone }) => world.findAccount(phone)?.user_id ?? []);
  const [seeker = 0, owner = 0, broker = 0] = users;
  const strangers = [...world.people.keys()].filter((id) => id !== SUPPORT && !users.includes(id));

  const made = [longTalk(random, seeker, broker), ...users.flatMap(fromTheApp)];
  const ageOf = (index: number) => (index + 1) ** 2 * 3 * HOUR + random.whole(0, 90) * MINUTE;
  for (const userId of users) {
    // Who looks after a listing in an office is asked about it.
    const own = listings.filter((one) => (one.employee_user_id || one.user_id) === userId);
    const count = userId === owner ? 24 : 4;
    const first = random.whole(0, strangers.length - count);
    strangers.slice(first, first + count).forEach((stranger, index) => {
      const age = ageOf(index);
      // Nobody asks about what is not there yet.
      const wasThere = ({ create_time }: StoredListing) => create_time * 1000 < Date.now() - age - HOUR;
      const known = own.filter(wasThere);
      const about = known[index % (known.length || 1)];
      const wanted = listings.find((listing) => listing.user_id === stranger && wasThere(listing));
      const conversation =
        about && index % 3
          ? inquiry(random, stranger, userId, about.id, age)
          : inquiry(random, userId, stranger, wanted?.id, age);
      // The latest one waits for the user.
      while (!index && conversation.messages.at(-1)?.sender_id === userId) conversation.messages.pop();
      made.push(conversation);
    });
  }
  const invited = made.find(({ id }) => id === `${SYSTEM}-${users.at(-1)}`);
  invited?.messages.push({
    msg_id: invited.id,
    sender_id: SYSTEM,
    send_time: Date.now() - HOUR,
    content: 'يدعوك مكتب ركن الدار العقاري للانضمام إليه. #قبول-الانضمام',
    attachment: { type: 'SUBSCRIPTION_ADD_USER', sub_user_id: 2 },
  });
  // All was read but what has come lately, and whoever writes has read what stands above.
  for (const { parties, messages, read } of made) {
    for (const party of parties) {
      const written = messages.findLast(({ sender_id }) => sender_id === party)?.send_time ?? 0;
      read[party] = Math.max(Date.now() - 12 * HOUR, written);
    }
  }
  return made;
}

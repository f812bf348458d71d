/*
 * Builds the chat history that the sample accounts start with: one long conversation, messages
 * from system senders, and inquiries to and from other people. `createSampleConversations` passes
 * a single random generator through the helpers, so the order of the draws decides the content,
 * and an added or moved draw shifts the later ones. Times are counted back from the current clock.
 * Read times are set in a final pass, after the invitation has been appended, because they depend
 * on the finished message lists.
 */
import type { Thread } from '@/contract/generated/server';
import { accounts } from '../market/accounts';
import { createRandom, type Random } from '../random';
import type { StoredListing } from '../records';
import type { World } from '../world';
import { type Conversation, createConversation } from './conversation';
import { BOOKINGS_ID, SUPPORT_ID, SYSTEM_ID } from './parties';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

// Sample conversations about a listing. The interested user starts, then both take turns.
const sampleDialogs = [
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

interface SampleMessage {
  from: number;
  time: number;
  fields: Partial<Thread>;
}

function createSampleConversation(from: number, to: number, messages: SampleMessage[]): Conversation {
  const conversation = createConversation(from, to);
  // `msg_id` names the conversation, so all its messages share it. `fields` is spread last so that
  // it can replace the empty default content.
  conversation.messages = messages.map(({ from: sender_id, time, fields }) => ({
    msg_id: conversation.id,
    sender_id,
    send_time: time,
    content: '',
    ...fields,
  }));
  return conversation;
}

/** Creates a conversation about a listing. The last message was sent `age` milliseconds ago. */
function createInquiry(
  random: Random,
  askerId: number,
  ownerId: number,
  listingId: number | undefined,
  age: number,
) {
  // The opening line precedes the dialog and also comes from the asker. Subtracting
  // `opening.length` below keeps the turns right: with an opening, indexes 0, 1 and 2 become -1, 0
  // and 1, and only the last gives remainder 1 and goes to the owner. Without the shift, the
  // dialog's first question would come from the owner.
  const opening = listingId ? [`بخصوص إعلانك رقم #${listingId}`] : [];
  const words = [...opening, ...random.pick(sampleDialogs)];
  const end = Date.now() - age;
  const conversation = createSampleConversation(
    askerId,
    ownerId,
    words.map((content, index) => ({
      from: (index - opening.length) % 2 === 1 ? ownerId : askerId,
      time: end - (words.length - 1 - index) * random.integer(2, 9) * MINUTE,
      fields: { content },
    })),
  );
  if (listingId) conversation.listings = [listingId];
  return conversation;
}

// Creates a conversation between the seeker and the broker that is long enough to need pagination.
function createLongConversation(random: Random, seekerId: number, brokerId: number) {
  // Joins 24 dialogs of two to five lines each, which makes 48 to 120 messages.
  const messages = Array.from({ length: 24 }, () =>
    random.pick(sampleDialogs).map((content, turn) => ({ content, from: turn % 2 ? brokerId : seekerId })),
  ).flat();
  // Messages are five hours apart and the last is seven hours old. The eighth message and every
  // ninth after it is a voice message.
  return createSampleConversation(
    seekerId,
    brokerId,
    messages.map(({ content, from }, index) => ({
      from,
      time: Date.now() - 2 * HOUR - (messages.length - index) * 5 * HOUR,
      fields: index % 9 === 7 ? { content: 'رسالة صوتية', payload: 'sample.mp4' } : { content },
    })),
  );
}

/**
 * Used as a `flatMap` callback, so `index` is the account's position; it makes the second welcome
 * message one hour older for each further account. The system sender is passed first in each
 * conversation, and the invitation lookup below relies on ids in that order.
 */
function createSystemConversations(userId: number, index: number) {
  const welcome = createSampleConversation(SYSTEM_ID, userId, [
    {
      from: SYSTEM_ID,
      time: Date.now() - 20 * DAY,
      fields: {
        content: 'أهلًا بك في ترفيك! أكمل ملفك من #حسابي ووثّق حسابك من #توثيق-الحساب ليصل إليك العملاء بثقة.',
      },
    },
    {
      from: SYSTEM_ID,
      time: Date.now() - 3 * DAY - index * HOUR,
      fields: {
        content: 'مشاريع جديدة في مدينتك بانتظارك.',
        buttons: [
          { name: 'المشاريع العقارية', link: '#المشاريع-العقارية' },
          { name: 'الإيجار اليومي', link: '#daily_rent' },
        ],
      },
    },
  ]);
  const support = createSampleConversation(SUPPORT_ID, userId, [
    {
      from: SUPPORT_ID,
      time: Date.now() - 12 * DAY,
      fields: { content: 'مرحبًا، فريق خدمة العملاء في خدمتك في أي وقت.' },
    },
  ]);
  const bookings = createSampleConversation(BOOKINGS_ID, userId, [
    {
      from: BOOKINGS_ID,
      time: Date.now() - 6 * DAY,
      fields: { content: 'عروض نهاية الأسبوع للإيجار اليومي وصلت. #الإيجار-اليومي' },
    },
  ]);
  return [welcome, support, bookings];
}

/** Creates the sample conversations of the accounts in `market/accounts.ts`. */
export function createSampleConversations(world: World): Conversation[] {
  const random = createRandom(165);
  // Drops one value; without this call, all later draws would shift.
  random.next();
  const listings = [...world.listings.values()];
  const users = accounts.flatMap(({ phone }) => world.findSampleAccount(phone)?.user_id ?? []);
  // Roles follow the order of `accounts`. An account that isn't found is left out of `users`,
  // which moves the following ones up.
  const [seeker = 0, owner = 0, broker = 0] = users;
  // Support and the sample accounts are left out because they already have conversations of their
  // own, and a second one for the same pair could clash by id.
  const strangers = [...world.people.keys()].filter((id) => id !== SUPPORT_ID && !users.includes(id));

  const conversations = [
    createLongConversation(random, seeker, broker),
    ...users.flatMap(createSystemConversations),
  ];
  // Ages grow with the square of the position: index 0 is 3 to 4.5 hours old, index 1 at least 12
  // hours, and index 23 at least 72 days. So just the first falls within the 12-hour unread window
  // below.
  const getAge = (index: number) => (index + 1) ** 2 * 3 * HOUR + random.integer(0, 90) * MINUTE;
  for (const userId of users) {
    // Questions about an office's listing go to the member who manages the listing.
    const ownListings = listings.filter(
      (listing) => (listing.employee_user_id || listing.user_id) === userId,
    );
    const count = userId === owner ? 24 : 4;
    // Picks a run of neighbouring strangers; the upper bound leaves room for `count` of them after
    // `first`.
    const first = random.integer(0, strangers.length - count);
    strangers.slice(first, first + count).forEach((stranger, index) => {
      const age = getAge(index);
      // The listing must be older than the conversation.
      const existedThen = ({ create_time }: StoredListing) => create_time * 1000 < Date.now() - age - HOUR;
      const existingListings = ownListings.filter(existedThen);
      // Cycles through the listings: with three of them, index 4 takes the second. With none,
      // `listing` is undefined and the user becomes the asker below.
      const listing = existingListings[index % (existingListings.length || 1)];
      const strangersListing = listings.find(
        (listing) => listing.user_id === stranger && existedThen(listing),
      );
      // At indexes 0, 3, 6 and so on the user asks the stranger; otherwise the stranger asks about
      // the user's listing, if there is one.
      const conversation =
        listing && index % 3
          ? createInquiry(random, stranger, userId, listing.id, age)
          : createInquiry(random, userId, stranger, strangersListing?.id, age);
      // The newest conversation ends with a message that the user hasn't answered.
      while (!index && conversation.messages.at(-1)?.sender_id === userId) conversation.messages.pop();
      conversations.push(conversation);
    });
  }
  const invitation = conversations.find(({ id }) => id === `${SYSTEM_ID}-${users.at(-1)}`);
  // Goes to the last account's system conversation. At one hour old it is newer than the other
  // system messages and counts as unread.
  invitation?.messages.push({
    msg_id: invitation.id,
    sender_id: SYSTEM_ID,
    send_time: Date.now() - HOUR,
    content: 'يدعوك مكتب ركن الدار العقاري للانضمام إليه. #قبول-الانضمام',
    attachment: { type: 'SUBSCRIPTION_ADD_USER', sub_user_id: 2 },
  });
  // Only messages of the last 12 hours are unread. Sending a message counts as reading all earlier ones.
  for (const { parties, messages, read } of conversations) {
    for (const party of parties) {
      const lastSentTime = messages.findLast(({ sender_id }) => sender_id === party)?.send_time ?? 0;
      // The later time wins: a party who last wrote 3 hours ago has read up to then, while one who
      // wrote days ago or not at all has read up to 12 hours ago.
      read[party] = Math.max(Date.now() - 12 * HOUR, lastSentTime);
    }
  }
  return conversations;
}

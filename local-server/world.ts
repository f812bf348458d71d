import { createHash, randomBytes, randomInt, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Thread } from '@/contract/generated/server';
import type { Conversation } from './chat/conversation';
import { SUPPORT_ID } from './chat/parties';
import { accounts } from './market/accounts';
import { addListingContent } from './market/listingContent';
import { createListings, createPrivateListings } from './market/listings';
import { createNewUser, createPeople, FIRST_USER_ID } from './market/people';
import { createDeveloperAccounts } from './market/projects/developers';
import { createUnitListings } from './market/projects/units';
import type { Person, StoredFile, StoredListing } from './records';

export const nowInSeconds = () => Math.floor(Date.now() / 1000);

/** Formats a time as the date in Saudi Arabia, e.g. 2026-01-31. */
export const formatSaudiDate = (time: number) =>
  new Date(time).toLocaleDateString('en-CA', { timeZone: 'Asia/Riyadh' });

const TOKEN_LIFETIME = 30 * 24 * 3600 * 1000;
const CODE_LIFETIME = 10 * 60 * 1000;
const MAX_ATTEMPTS = 5;

export type CodePurpose = 'register' | 'password' | 'phone' | 'deletion' | 'identity' | 'offer';
export interface VerificationCode {
  /** The account's phone number. The code may be sent to another number: `sentTo`. */
  phone: number;
  sentTo: number;
  purpose: CodePurpose;
  code: string;
  sentAt: number;
  tries: number;
}

function hashPassword(password: string, salt = randomBytes(16).toString('hex')) {
  return `${salt}:${scryptSync(password, salt, 32, { N: 4096 }).toString('hex')}`;
}

function matchesPassword(password: string, stored: string) {
  const [salt = ''] = stored.split(':');
  return timingSafeEqual(Buffer.from(hashPassword(password, salt)), Buffer.from(stored));
}

// Only the hash of a token is stored.
const hashToken = (token: string) => createHash('sha256').update(token).digest('hex');

/** Parses a Saudi mobile number: "+966 50 000 0001" and "0500000001" both become 500000001. */
export function parseMobileNumber(phone: string | number) {
  const digits = String(phone)
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x660))
    .replace(/\D/g, '')
    .replace(/^(00)?966/, '')
    .replace(/^0/, '');
  return /^5\d{8}$/.test(digits) ? Number(digits) : undefined;
}

/** Returns a function that creates a value per id on first use, and then reuses the value. */
export function memoizeById<Value>(create: (id: number) => Value) {
  const values = new Map<number, Value>();
  return (id: number): Value => {
    const existing = values.get(id);
    if (existing !== undefined) return existing;
    const value = create(id);
    values.set(id, value);
    return value;
  };
}

/** Callbacks that deliver verification codes and chat messages to users. */
export interface WorldListener {
  onCode?: (code: VerificationCode) => void;
  onMessage?: (message: Thread, conversation: Conversation) => void;
}

/** All data of the server, in memory. A reset creates a new world. */
export class World {
  readonly people = new Map<number, Person>();
  readonly listings = new Map<number, StoredListing>();
  readonly files = new Map<string, StoredFile>();
  readonly codes: VerificationCode[] = [];
  private readonly lastSampleId: number;
  // The highest ids so far. Ids of deleted users and listings aren't reused: conversations refer to them.
  private lastUserId = 0;
  private lastListingId: number;
  private readonly phones = new Map<number, Person>();
  private readonly sessions = new Map<string, { userId: number; expires: number }>();
  private readonly state = new Map<unknown, unknown>();

  constructor(private readonly listener: WorldListener = {}) {
    const now = nowInSeconds();
    const people = createPeople(now);
    for (const person of [...people, ...createDeveloperAccounts(now)]) this.addPerson(person);
    const listings = createListings(people, now);
    const unused = (listings.at(-1)?.id ?? 0) + 1;
    const units = createUnitListings(unused, now);
    const privateListings = createPrivateListings(unused + units.length, people.slice(3), now);
    for (const listing of [...listings, ...units, ...privateListings]) this.listings.set(listing.id, listing);
    this.lastSampleId = Math.max(...this.listings.keys());
    this.lastListingId = this.lastSampleId;
    // The support account's id is also its phone number. Neither can clash with a sample user's.
    const support = { name: 'خدمة العملاء', img: 'office-165.jpg' };
    this.addPerson({ ...createNewUser(SUPPORT_ID, SUPPORT_ID, now), ...support });
    for (const { phone, password } of accounts) this.setPassword(phone, password);
  }

  /** Checks whether a listing belongs to the sample data. Only those get a generated history, e.g. views. */
  isSample = (id: number) => id <= this.lastSampleId;

  /** Returns the value of `create(world)`. Creates the value on the first call and reuses it afterwards. */
  getOrCreate<Value>(create: (world: World) => Value): Value {
    if (!this.state.has(create)) this.state.set(create, create(this));
    return this.state.get(create) as Value;
  }

  notifyMessage(message: Thread, conversation: Conversation) {
    this.listener.onMessage?.(message, conversation);
  }

  private addPerson(person: Person) {
    this.people.set(person.user_id, person);
    this.phones.set(person.phone, person);
    this.lastUserId = Math.max(this.lastUserId, person.user_id);
  }

  findByPhone(phone: string | number) {
    const number = parseMobileNumber(phone);
    return number === undefined ? undefined : this.phones.get(number);
  }

  /**
   * Finds a sample account by its original phone number, even if the number has changed since. If the account
   * was deleted, returns the account that uses the number now.
   */
  findSampleAccount(phone: number) {
    const id = FIRST_USER_ID + accounts.findIndex((account) => account.phone === phone);
    return this.people.get(id) ?? this.findByPhone(phone);
  }

  getNextUserId() {
    return this.lastUserId + 1;
  }

  createListingId() {
    this.lastListingId += 1;
    return this.lastListingId;
  }

  register(phone: number) {
    const existing = this.phones.get(phone);
    if (existing) return existing;
    const person = createNewUser(this.getNextUserId(), phone, nowInSeconds());
    this.addPerson(person);
    return person;
  }

  changePhone(person: Person, phone: number) {
    this.phones.delete(person.phone);
    person.phone = phone;
    this.phones.set(phone, person);
  }

  removePerson(person: Person) {
    this.people.delete(person.user_id);
    this.phones.delete(person.phone);
    for (const listing of this.listings.values()) {
      if (listing.user_id === person.user_id) this.listings.delete(listing.id);
    }
    this.signOutEverywhere(person.user_id);
  }

  setPassword(phone: number, password: string) {
    const person = this.phones.get(phone);
    if (person) person.passwordHash = hashPassword(password);
  }

  hasPassword(phone: number, password: string) {
    const stored = this.phones.get(phone)?.passwordHash;
    return stored !== undefined && matchesPassword(password, stored);
  }

  signIn(userId: number, lifetime = TOKEN_LIFETIME) {
    const token = randomBytes(24).toString('hex');
    this.sessions.set(hashToken(token), { userId, expires: Date.now() + lifetime });
    return token;
  }

  findUserByToken(token: string | null | undefined) {
    const session = token ? this.sessions.get(hashToken(token)) : undefined;
    return session && session.expires > Date.now() ? this.people.get(session.userId) : undefined;
  }

  signOut(token: string) {
    this.sessions.delete(hashToken(token));
  }

  signOutEverywhere(userId: number) {
    for (const [key, session] of this.sessions) if (session.userId === userId) this.sessions.delete(key);
  }

  /** Ends all sessions, as if their tokens had expired. */
  expireSessions() {
    this.sessions.clear();
  }

  /** Sends a verification code: 4 digits for purchase offers, as their screen requires, otherwise 6. */
  sendCode(phone: number, purpose: CodePurpose, sentTo = phone) {
    const length = purpose === 'offer' ? 4 : 6;
    const code = String(randomInt(10 ** (length - 1), 10 ** length));
    const sentCode: VerificationCode = { phone, sentTo, purpose, code, sentAt: Date.now(), tries: 0 };
    const earlierIndex = this.codes.findIndex((code) => code.phone === phone && code.purpose === purpose);
    if (earlierIndex >= 0) this.codes.splice(earlierIndex, 1);
    this.codes.push(sentCode);
    this.listener.onCode?.(sentCode);
  }

  /** Returns the code's record if the code is correct. A code works only once, unless `consume` is false. */
  checkCode(phone: number, purpose: CodePurpose, code: string, consume = true): VerificationCode | undefined {
    const sentCode = this.codes.find((code) => code.phone === phone && code.purpose === purpose);
    if (!sentCode || Date.now() - sentCode.sentAt > CODE_LIFETIME || sentCode.tries >= MAX_ATTEMPTS)
      return undefined;
    if (sentCode.code !== code.trim()) {
      sentCode.tries += 1;
      return undefined;
    }
    if (consume) this.codes.splice(this.codes.indexOf(sentCode), 1);
    return sentCode;
  }

  /** Returns a listing with its texts, pictures and advertiser. */
  readListing(id: number | null | undefined) {
    const listing = this.listings.get(id ?? 0);
    return listing && addListingContent(listing, this.people);
  }

  readListings(listings: StoredListing[]) {
    return listings.map((listing) => addListingContent(listing, this.people));
  }
}

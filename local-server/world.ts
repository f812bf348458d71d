import { createHash, randomBytes, randomInt, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Thread } from '@/contract/generated/server';
import type { Conversation } from './chat/conversation';
import { SUPPORT } from './chat/parties';
import { accounts } from './market/accounts';
import { createListings, createPrivateListings } from './market/listings';
import { createNewcomer, createPeople, FIRST_ID } from './market/people';
import { createDevelopers } from './market/projects/developers';
import { createUnits } from './market/projects/units';
import { writeListing } from './market/write';
import type { Person, StoredFile, StoredListing } from './records';

export const seconds = () => Math.floor(Date.now() / 1000);

/** The day in Saudi Arabia, as 2026-01-31. */
export const dateOf = (time: number) =>
  new Date(time).toLocaleDateString('en-CA', { timeZone: 'Asia/Riyadh' });

const TOKEN_LIFE = 30 * 24 * 3600 * 1000;
const CODE_LIFE = 10 * 60 * 1000;
const MAX_TRIES = 5;

export type Purpose = 'register' | 'password' | 'phone' | 'deletion' | 'identity' | 'offer';
export interface Code {
  /** Whose code it is, and the number that the message went to. */
  phone: number;
  sentTo: number;
  purpose: Purpose;
  code: string;
  sentAt: number;
  tries: number;
}

function hashPassword(password: string, salt = randomBytes(16).toString('hex')) {
  return `${salt}:${scryptSync(password, salt, 32, { N: 4096 }).toString('hex')}`;
}

function fitsPassword(password: string, stored: string) {
  const [salt = ''] = stored.split(':');
  return timingSafeEqual(Buffer.from(hashPassword(password, salt)), Buffer.from(stored));
}

// Tokens are kept by their digest only.
const digest = (token: string) => createHash('sha256').update(token).digest('hex');

/** "+966 50 000 0001", "0500000001" and 500000001 are one number. */
export function readPhone(phone: string | number) {
  const digits = String(phone)
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x660))
    .replace(/\D/g, '')
    .replace(/^(00)?966/, '')
    .replace(/^0/, '');
  return /^5\d{8}$/.test(digits) ? Number(digits) : undefined;
}

/** A value for each listing (or user), made from its seed when first asked for. */
export function lazily<Value>(make: (id: number) => Value) {
  const known = new Map<number, Value>();
  return (id: number): Value => {
    const found = known.get(id);
    if (found !== undefined) return found;
    const value = make(id);
    known.set(id, value);
    return value;
  };
}

/** Hears what reaches people outside of their requests. */
export interface WorldListener {
  onCode?: (code: Code) => void;
  onMessage?: (message: Thread, conversation: Conversation) => void;
}

/** Everything the server knows. A reset makes a new one. */
export class World {
  readonly people = new Map<number, Person>();
  readonly listings = new Map<number, StoredListing>();
  readonly files = new Map<string, StoredFile>();
  readonly codes: Code[] = [];
  private readonly lastSample: number;
  // Nobody and nothing new gets the number of what was deleted: conversations go by it.
  private lastPerson = 0;
  private lastListing: number;
  private readonly phones = new Map<number, Person>();
  private readonly logins = new Map<string, { userId: number; expires: number }>();
  private readonly state = new Map<unknown, unknown>();

  constructor(private readonly listener: WorldListener = {}) {
    const now = seconds();
    const people = createPeople(now);
    for (const person of [...people, ...createDevelopers(now)]) this.addPerson(person);
    const listings = createListings(people, now);
    const unused = (listings.at(-1)?.id ?? 0) + 1;
    const units = createUnits(unused, now);
    const privateOnes = createPrivateListings(unused + units.length, people.slice(3), now);
    for (const listing of [...listings, ...units, ...privateOnes]) this.listings.set(listing.id, listing);
    this.lastSample = Math.max(...this.listings.keys());
    this.lastListing = this.lastSample;
    // Its number keeps out of the way of the people whom the sample data are made of.
    const support = { name: 'خدمة العملاء', img: 'office-165.jpg' };
    this.addPerson({ ...createNewcomer(SUPPORT, SUPPORT, now), ...support });
    for (const { phone, password } of accounts) this.setPassword(phone, password);
  }

  /** Whether a listing was there from the start: only those have a past that nobody has brought about. */
  isSample = (id: number) => id <= this.lastSample;

  /** What one subject keeps for itself; `create` runs once for each world. */
  keep<Value>(create: (world: World) => Value): Value {
    if (!this.state.has(create)) this.state.set(create, create(this));
    return this.state.get(create) as Value;
  }

  tell(message: Thread, conversation: Conversation) {
    this.listener.onMessage?.(message, conversation);
  }

  private addPerson(person: Person) {
    this.people.set(person.user_id, person);
    this.phones.set(person.phone, person);
    this.lastPerson = Math.max(this.lastPerson, person.user_id);
  }

  findByPhone(phone: string | number) {
    const number = readPhone(phone);
    return number === undefined ? undefined : this.phones.get(number);
  }

  /**
   * Whoever of the sample accounts began with this number: it may be another one by now. A deleted account can
   * be registered anew.
   */
  findAccount(phone: number) {
    const id = FIRST_ID + accounts.findIndex((account) => account.phone === phone);
    return this.people.get(id) ?? this.findByPhone(phone);
  }

  nextUserId() {
    return this.lastPerson + 1;
  }

  takeListingId() {
    this.lastListing += 1;
    return this.lastListing;
  }

  register(phone: number) {
    const known = this.phones.get(phone);
    if (known) return known;
    const person = createNewcomer(this.nextUserId(), phone, seconds());
    this.addPerson(person);
    return person;
  }

  movePhone(person: Person, phone: number) {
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
    return stored !== undefined && fitsPassword(password, stored);
  }

  signIn(userId: number, life = TOKEN_LIFE) {
    const token = randomBytes(24).toString('hex');
    this.logins.set(digest(token), { userId, expires: Date.now() + life });
    return token;
  }

  findLogin(token: string | null | undefined) {
    const login = token ? this.logins.get(digest(token)) : undefined;
    return login && login.expires > Date.now() ? this.people.get(login.userId) : undefined;
  }

  signOut(token: string) {
    this.logins.delete(digest(token));
  }

  signOutEverywhere(userId: number) {
    for (const [key, login] of this.logins) if (login.userId === userId) this.logins.delete(key);
  }

  /** As if a month had passed: everybody has to sign in again. */
  expireLogins() {
    this.logins.clear();
  }

  /** Codes of six digits, but for purchase offers: their screen takes four. */
  sendCode(phone: number, purpose: Purpose, sentTo = phone) {
    const length = purpose === 'offer' ? 4 : 6;
    const code = String(randomInt(10 ** (length - 1), 10 ** length));
    const sent: Code = { phone, sentTo, purpose, code, sentAt: Date.now(), tries: 0 };
    const earlier = this.codes.findIndex((one) => one.phone === phone && one.purpose === purpose);
    if (earlier >= 0) this.codes.splice(earlier, 1);
    this.codes.push(sent);
    this.listener.onCode?.(sent);
  }

  /** The code's record when it is right; a used one is worth nothing any more. */
  checkCode(phone: number, purpose: Purpose, code: string, use = true): Code | undefined {
    const sent = this.codes.find((one) => one.phone === phone && one.purpose === purpose);
    if (!sent || Date.now() - sent.sentAt > CODE_LIFE || sent.tries >= MAX_TRIES) return undefined;
    if (sent.code !== code.trim()) {
      sent.tries += 1;
      return undefined;
    }
    if (use) this.codes.splice(this.codes.indexOf(sent), 1);
    return sent;
  }

  /** A listing with its texts, pictures and advertiser. */
  readListing(id: number | null | undefined) {
    const listing = this.listings.get(id ?? 0);
    return listing && writeListing(listing, this.people);
  }

  readListings(listings: StoredListing[]) {
    return listings.map((listing) => writeListing(listing, this.people));
  }
}

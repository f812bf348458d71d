import { createRandom } from '../random';
import type { Person } from '../records';
import { accounts } from './accounts';
import { createOfficeName, createPersonName } from './names';

export const DAY = 86400;

/** Returns a user's sample national ID. */
export const getNationalId = ({ user_id }: Pick<Person, 'user_id'>) =>
  `10${String(user_id).padStart(8, '4')}`;
/** All sample users have the same birth date. */
export const BIRTH_DATE = '1988-03-14';

/** Returns an office's sample commercial registration number. */
export const getCommercialRegistration = ({ user_id }: Pick<Person, 'user_id'>) =>
  `70${String(user_id).padStart(8, '4')}`;

export const FIRST_USER_ID = 100001;
const SAMPLE_USERS = 2600;
/** First user id of the project developers. Their ids follow those of all other sample users. */
export const FIRST_DEVELOPER_ID = FIRST_USER_ID + SAMPLE_USERS;

/** Returns the owner and employee ids for a person's new listing. An office owns its members' listings. */
export function getAdvertiserIds({ user_id, manager_id }: Person) {
  const owner = manager_id || user_id;
  const employee_user_id = owner === user_id ? 0 : user_id;
  return { user_id: owner, mgr_user_id: manager_id, employee_user_id };
}

function createPerson(index: number, now: number): Person {
  const random = createRandom(7000 + index);
  for (let skipped = 0; skipped < 4; skipped += 1) random.next();
  const isOffice = random.chance(0.14);
  const paid = isOffice ? random.integer(1, 3) : random.chance(0.12) ? random.integer(1, 2) : 0;
  const user_id = FIRST_USER_ID + index;
  const joined = now - random.integer(60, 2400) * DAY;
  return {
    user_id,
    phone: 551000000 + index * 1237,
    name: isOffice ? createOfficeName(random) : createPersonName(random),
    img: random.chance(0.5) ? `${isOffice ? 'office' : 'person'}-${index}.jpg` : null,
    about: isOffice ? 'بيع وشراء وتأجير وإدارة أملاك. نخدمكم من السبت إلى الخميس.' : '',
    create_time: joined,
    verified: random.chance(0.7) ? 1 : 0,
    status: 0,
    ability: 0,
    type: isOffice ? 1 : 0,
    paid,
    fee: random.chance(0.6) ? 1 : 0,
    role: 0,
    ae: random.chance(0.05) ? 1 : 0,
    pe: random.chance(0.05) ? 1 : 0,
    le: random.chance(0.05) ? 1 : 0,
    ue: 0,
    user_type: isOffice ? 1 : 0,
    favs: [],
    review: random.chance(0.6) ? random.integer(30, 50) / 10 : null,
    crm: paid ? 1 : 0,
    last_seen: now - Math.floor(random.next() ** 3 * 20 * DAY),
    bml_license_number: isOffice ? `12000${String(10000 + index)}` : null,
    bml_url: null,
    iam_verified: random.chance(0.6) ? 1 : 0,
    msgs: 0,
    email: '',
    chosen_user_type: isOffice ? 'company' : 'owner',
    manager_id: isOffice ? user_id : 0,
    manager_paid: 0,
    paid_until: paid ? now + random.integer(5, 300) * DAY : null,
    can_boost: 1,
    unique_listings: 0,
    permissions: [],
    sub_from: paid ? joined + 20 * DAY : null,
    office_location: null,
    iban: null,
    iban_bank: null,
    vat_number: null,
    android_intercom_hmac: null,
    points_balance: 0,
    can_sov: paid > 1,
    city: 0,
  };
}

export function createPeople(now: number): Person[] {
  const people = Array.from({ length: SAMPLE_USERS }, (_, index) => createPerson(index, now));
  accounts.forEach(({ password: _, ...account }, index) => {
    const person = people[index];
    if (person) Object.assign(person, account);
  });
  return people;
}

export const createOffice = (user_id: number, name: string, about: string, now: number): Person => ({
  ...createPerson(user_id - FIRST_USER_ID, now),
  name,
  about,
  img: `office-${user_id - FIRST_USER_ID}.jpg`,
  type: 1,
  user_type: 1,
  paid: 3,
  fee: 1,
  verified: 1,
  iam_verified: 1,
  chosen_user_type: 'company',
  manager_id: user_id,
});

/** Creates a user who has just registered. */
export const createNewUser = (user_id: number, phone: number, now: number): Person => ({
  ...createPerson(0, now),
  user_id,
  phone,
  name: '',
  img: null,
  about: '',
  create_time: now,
  verified: 0,
  type: 0,
  paid: 0,
  fee: 0,
  ae: 0,
  pe: 0,
  le: 0,
  user_type: 0,
  review: null,
  crm: 0,
  last_seen: now,
  bml_license_number: null,
  iam_verified: 0,
  chosen_user_type: null,
  manager_id: 0,
  paid_until: null,
  sub_from: null,
  can_sov: false,
});

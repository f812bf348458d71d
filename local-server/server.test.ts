/** @jest-environment node */
import { get, type IncomingMessage, request } from 'node:http';
import sharp from 'sharp';
import { UPSERT_EXTENDED_LISTING } from '@/app/api/listing/owner/documents';
import { GET_LISTING_DETAILS } from '@/app/api/listing/record/documents';
import { SEARCH_LISTING, SEARCH_LISTING_COMBINED } from '@/app/api/listing/search/documents';
import { GET_CITIES } from '@/app/api/places/documents';
import { GET_USER, LISTING_COUNTER, LOGIN, LOGOUT } from '@/app/api/users/documents';
import { asList } from '@/app/core/helpers';
import type { Answer as AnswerTo, Document, Variables } from '@/contract/document';
import type { Operations } from '@/contract/generated';
import { cost } from '@/testing/cost';
import { createAgreements } from './answers/agreements/stored';
import { bookings } from './answers/dailyRent/bookings';
import { accounts } from './market/accounts';
import { createDeeds } from './market/deeds';
import { createServer, type LocalServer } from './server';

interface Answer {
  data?: Record<string, never>;
  errors?: { message: string }[];
  AuthError?: boolean;
}

const [seeker, owner] = accounts;
const capital = [
  { lat: 24.9, lng: 46.5 },
  { lat: 24.9, lng: 46.9 },
  { lat: 24.5, lng: 46.9 },
  { lat: 24.5, lng: 46.5 },
];

let server: LocalServer;
beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());

// The test environment's own fetch is the client's, which has no server to talk to.
async function send(url: string, method = 'GET', type = 'application/json', body: string | Buffer = '') {
  const response = await new Promise<IncomingMessage>((resolve, reject) => {
    const headers = { 'content-type': type, 'app-language': 'en' };
    request(url, { method, headers }, resolve).on('error', reject).end(body);
  });
  const bytes = Buffer.concat(await response.toArray());
  return { status: response.statusCode, bytes, text: bytes.toString('utf8') };
}

const post = (path: string, body: unknown) =>
  send(server.url + path, 'POST', 'application/json', JSON.stringify(body));
const read = async (path: string) => JSON.parse((await send(server.url + path)).text);

async function ask<Data = never>(query: string, variables: object = {}, path = '/graphql') {
  const { status, text } = await post(path, { query, variables });
  const answer: Omit<Answer, 'data'> & { data: Data } = JSON.parse(text);
  return { status, ...answer };
}

const operate = <Name extends keyof Operations>(
  query: Document<Name>,
  variables: Variables<Name>,
  login?: string,
) => ask<AnswerTo<Name>>(query, variables, login);

async function search(variables: Variables<'SEARCH_LISTING'>) {
  const { listings, featured, total } = (await operate(SEARCH_LISTING, variables)).data.Search.find;
  return { listings: asList(listings), featured: asList(featured), total };
}

async function signIn(account = seeker) {
  const answer = await operate(LOGIN, { phone: `0${account?.phone}`, pw: String(account?.password) });
  return `/auth-graphql?token=${answer.data.User.login?.token}`;
}

async function create(login: string, data: object) {
  const listing = { category: 3, price: 90000, area: 300, location: { lat: 24.806, lng: 46.603 }, ...data };
  const answer = await ask<{ Listing: { create: { id: number } } }>(
    'mutation ($data: CreateListingInput) { Listing { create(data: $data) { id } } }',
    { data: listing },
    login,
  );
  return answer.data.Listing.create.id;
}

const lastCode = async () => {
  const codes: { code: string }[] = await read('/__control/codes');
  return codes.at(-1)?.code;
};

test('a search applies polygon, conditions, sort and page, and takes little time', async () => {
  const whereInput = { category: { eq: 3 }, price: { gte: 1e6, lte: 2e6 }, pool: { eq: true } };
  const variables = { polygon: capital, whereInput, sort: { price: 'asc' as const } };
  const first = await search(variables);
  const second = await search({ ...variables, fromInput: 50 });
  const all = [...first.listings, ...second.listings];

  expect(server.world.listings.size).toBeGreaterThan(20000);
  expect(first.listings).toHaveLength(50);
  expect(first.total).toBeGreaterThan(100);
  expect(new Set(all.map(({ id }) => id)).size).toBe(100);
  for (const { category, price, pool, location } of all) {
    expect([category, pool]).toEqual([3, 1]);
    expect(price).toBeGreaterThanOrEqual(1e6);
    expect(price).toBeLessThanOrEqual(2e6);
    expect(location?.lat).toBeGreaterThan(24.5);
    expect(location?.lng).toBeLessThan(46.9);
  }
  const prices = all.map(({ price }) => price ?? 0);
  expect(prices).toEqual([...prices].sort((one, other) => one - other));

  const readAll = () => JSON.stringify([...server.world.listings.values()]);
  expect(await cost(() => search(variables))).toBeLessThan(await cost(readAll));
});

test('a list that counts its featured rows misses none between its pages', async () => {
  const variables = { polygon: capital, whereInput: { category: { eq: 3 } } };
  const { featured, listings } = await search({ ...variables, premium: true });
  const rows = [...featured, ...listings];
  const next = await search({ ...variables, premium: true, fromInput: rows.length });
  const found = [...rows, ...next.listings].map(({ id }) => id);

  expect(featured).not.toHaveLength(0);
  expect(new Set(found).size).toBe(rows.length + 50);
  const { listings: plain } = await search({ ...variables, fromInput: 50 });
  expect(found).toEqual(expect.arrayContaining(plain.map(({ id }) => id)));
});

test('a narrower polygon finds less, one over the sea nothing; a keyword names a place', async () => {
  const whereInput = { category: { inar: [1, 6] } };
  const shift = (lng: number) => capital.map((corner) => ({ ...corner, lng: corner.lng + lng }));
  const triangle = await search({ polygon: capital.slice(0, 3), whereInput });
  const square = await search({ polygon: capital, whereInput });
  expect(triangle.total).toBeGreaterThan(0);
  expect(triangle.total).toBeLessThan(square.total);
  const counted = await operate(LISTING_COUNTER, { polygon: capital, where: whereInput });
  expect(counted.data.Search.count).toBe(square.total);
  expect((await search({ polygon: shift(-9), whereInput })).total).toBe(0);

  const named = await search({ whereInput: { keyword: 'الملقا' } });
  expect(named.total).toBeGreaterThan(0);
  expect(named.listings.every(({ district_id }) => district_id === 36)).toBe(true);
});

test('a daily-rent search leaves booked units out, and prices the stay', async () => {
  const { listings } = await search({ whereInput: { category: { inar: [101, 103] }, city_id: { eq: 21 } } });
  const id = listings[0]?.id;
  const reserved = await ask<{ DailyRenting: { days: { reserved_date: number }[] } }>(
    `{ DailyRenting { days: getReservedDatesOfListing(listing_id: ${id}) { reserved_date } } }`,
  );
  const day = reserved.data.DailyRenting.days[0]?.reserved_date ?? 0;
  const find = (from: number, nights = 1) =>
    search({
      whereInput: { user_id: { eq: listings[0]?.user_id } },
      dailyRentingInput: { availability: { eq: 1 }, day_date: { gte: from, lte: from + 86400000 * nights } },
    });
  expect(day).toBeGreaterThan(0);
  expect((await find(day)).listings.map((listing) => listing.id)).not.toContain(id);

  // The list names the price that the unit's own page asks for the same stay.
  const start = day + 86400000 * 200;
  const free = (await find(start, 3)).listings.find((listing) => listing.id === id);
  const dates = `start_date: ${start}, end_date: ${start + 86400000 * 3}`;
  const stay = await ask<{ DailyRenting: { price: { discounted_price: number } } }>(
    `{ DailyRenting {
      price: getCalculatedBookingPriceWithDiscount(listing_id: ${id}, ${dates}) { discounted_price }
    } }`,
  );
  expect(free?.range_price).toBe(stay.data.DailyRenting.price.discounted_price);
});

test('unknown fields and wrong arguments are named', async () => {
  const cases = [
    ['{ Web { streets } }', {}, 'streets'],
    [SEARCH_LISTING, { whereInput: { colour: { eq: 1 } } }, 'colour'],
    [SEARCH_LISTING, { whereInput: { pool: { eq: 'yes' } } }, 'yes'],
    [SEARCH_LISTING_COMBINED, {}, 'whereInput'],
    ['{ Listing { get(id: 1) { id } } }', {}, 'Listing not found'],
    ['{ User { msgs } }', {}, 'Please sign in first'],
  ] as const;
  for (const [query, variables, message] of cases) {
    expect((await ask(query, variables)).errors?.[0]?.message).toContain(message);
  }
});

test('the signed-in endpoint refuses a login that is wrong, ended or too old', async () => {
  const refused = { status: 401, AuthError: true };
  expect(await ask(GET_USER, {}, '/auth-graphql?token=wrong')).toMatchObject(refused);
  expect((await ask(GET_USER, {}, '/auth-graphql?token=null')).errors?.[0]?.message).toBe(
    'Please sign in first',
  );
  expect((await ask(LOGIN, { phone: '500000001', pw: 'guess' })).errors).toHaveLength(1);

  const login = await signIn();
  expect((await ask(GET_USER, {}, login)).data).toMatchObject({ User: { get: { phone: seeker?.phone } } });
  await ask(LOGOUT, {}, login);
  expect(await ask(GET_USER, {}, login)).toMatchObject(refused);

  const later = await signIn();
  await post('/__control/expire', {});
  expect(await ask(GET_USER, {}, later)).toMatchObject(refused);
});

test('an account opens with the code that was sent, and with no other', async () => {
  const verify = (vcode: string | undefined) =>
    ask(
      'mutation ($vcode: String!) { User { verify(phone: "0512345678", vcode: $vcode, pw: "secret12") { token } } }',
      { vcode },
    );
  await ask('mutation { User { create(phone: "0512345678") { user_id } } }');
  const code = await lastCode();
  expect((await verify('000000')).errors?.[0]?.message).toBe('Incorrect verification code');
  expect((await verify(code)).errors).toBeUndefined();
  expect((await verify(code)).errors).toHaveLength(1);
  expect(await signIn({ phone: 512345678, password: 'secret12', name: '' })).toMatch(/token=\w{20}/);
});

test('a created listing is found where it lies, and only its owner changes it', async () => {
  const login = await signIn(owner);
  const price = 2345678;
  const id = await create(login, { price, pool: true });
  const found = await search({ polygon: capital, whereInput: { price: { eq: price } } });
  expect(found.listings).toMatchObject([{ id, pool: 1, district_id: 36, city_id: 21 }]);
  const whole = `{ Listing { views(id: ${id}) get(id: ${id}) { content } details: getListingExtendedDetails(id: ${id}) { wifi ac_type } } }`;
  // Only the samples have texts, details and visitors that nobody brought.
  expect((await ask(whole)).data).toEqual({
    Listing: { views: 0, get: { content: '' }, details: null },
  });

  const close = `mutation { Listing { close(id: ${id}) { id } } }`;
  expect((await ask(close, {}, await signIn(seeker))).errors).toHaveLength(1);
  expect((await ask(close, {}, login)).errors).toBeUndefined();
  expect((await search({ whereInput: { price: { eq: price } } })).total).toBe(0);
});

test('nobody and nothing gets the number of what was deleted', async () => {
  const { world } = server;
  const person = world.register(512345670);
  const listing = await create(`/auth-graphql?token=${world.signIn(person.user_id)}`, {});
  world.removePerson(person);
  expect(world.register(512345671).user_id).toBeGreaterThan(person.user_id);
  expect(await create(await signIn(owner), {})).toBeGreaterThan(listing);
});

test.each([
  [1, 99],
  [3, 199],
])(
  'a listing of category %i owes %i riyals for its license once its deed has come',
  async (category, fee) => {
    const login = await signIn(owner);
    const id = await create(login, { category });
    const read = async () => (await operate(GET_LISTING_DETAILS, { id }, login)).data.Listing.getFullDetails;
    const [deed] = createDeeds(server.world);
    const details = {
      rega_deed_id: deed?.number,
      rega_deed_owner_type: deed?.ownerType,
      rega_deed_owner_id: deed?.ownerId,
      rega_contract_approver_birth_date: deed?.birthDate,
    };
    // The client learns the fee before it sends the deed.
    const transaction_type = { value: fee };
    expect(await read()).toMatchObject({ paid: 0, listing_space_fees: { transaction_type, popup: null } });
    await operate(UPSERT_EXTENDED_LISTING, { id, details }, login);
    const popup = { text_en: expect.stringContaining(`${fee} SAR`) };
    expect(await read()).toMatchObject({ paid: 0, listing_space_fees: { transaction_type, popup } });
    await ask(
      `mutation ($payload: String!) { User { payment_methods_center {
        makePointsPayment(transaction_type: 26, payload: $payload)
      } } }`,
      { payload: JSON.stringify({ listing_id: id }) },
      login,
    );
    expect(await read()).toMatchObject({ paid: 1, listing_space_fees: { popup: null } });
  },
);

test('a login tells of its user’s listings as later answers do', async () => {
  const owner = accounts.find(({ phone }) => phone === 500000002);
  const { data } = await operate(LOGIN, { phone: `0${owner?.phone}`, pw: String(owner?.password) });
  const later = await ask<{ User: { get: object } }>(GET_USER, {}, await signIn(owner));
  const listings = data.User.login?.user.listings;
  expect(listings).toBeGreaterThan(0);
  expect(later.data.User.get).toMatchObject({ listings });
});

test('who looks after listings of an office finds them, and is the one to write to', async () => {
  const login = await signIn(accounts.find(({ phone }) => phone === 500000006));
  const mine =
    '{ Listing { getMyListings(offset: 0) { listings { user_id employee_user_id employee { name } } } } }';
  const answer = await ask<{ Listing: { getMyListings: { listings: object[] } } }>(mine, {}, login);
  const { listings } = answer.data.Listing.getMyListings;
  expect(listings.length).toBeGreaterThan(0);
  const looked = { user_id: 100005, employee_user_id: 100006, employee: { name: 'فهد العتيبي' } };
  for (const listing of listings) expect(listing).toEqual(looked);
});

test('what a member of an office adds is had by both, and who began its campaign pays for it', async () => {
  const [manager, member] = accounts.filter(({ phone }) => [500000005, 500000006].includes(phone));
  Object.assign(server.world.findByPhone(member?.phone ?? 0) ?? {}, { points_balance: 5000 });
  const login = await signIn(member);
  const id = await create(login, {});
  const terms = `listing_id: ${id}, daily_budget: 1000, start_datetime: ${Date.now()}, campaign_category: PROMOTED`;
  await ask(`mutation { SovCampaign { create(data: { ${terms} }) { id } } }`, {}, login);

  const look = `{
    Listing { getMyListings(offset: 0) { listings { id } } }
    SovCampaign { list { list { listing_id status } } }
    User { getFees { list { content } } }
  }`;
  for (const [person, fees] of [
    [manager, []],
    [member, expect.arrayContaining([{ content: 'Promotion campaign' }])],
  ] as const) {
    const { data } = await ask<object>(look, {}, await signIn(person));
    expect(data).toMatchObject({
      Listing: { getMyListings: { listings: expect.arrayContaining([{ id }]) } },
      SovCampaign: { list: { list: [{ listing_id: id, status: 'ACTIVE' }] } },
      User: { getFees: { list: fees } },
    });
  }
  const { listings } = await search({ whereInput: { user_id: { eq: 100006 } } });
  expect(listings).toContainEqual(expect.objectContaining({ id, user_id: 100005 }));
});

test('the samples agree with one another', async () => {
  const { world } = server;
  for (const { apartment_in_villa, fl } of world.listings.values()) {
    if (apartment_in_villa) expect(fl).toBeLessThan(4);
  }
  // In Riyadh it is three hours later than in Greenwich.
  for (const { paidAt } of bookings(world)) expect(new Date(paidAt).getUTCHours()).toBeGreaterThan(6);
  const [agreement] = world.keep(createAgreements);
  const document = await send(`${server.url}/s3/agents-verification/${agreement?.uuid}.pdf`);
  expect(document.text).toContain('/Count 2');
});

test('whoever adds a first unit by the day is a host from then on, without guests of before', async () => {
  await post('/__control/reset', {});
  const { world } = server;
  const { user_id } = world.register(512345672);
  const login = `/auth-graphql?token=${world.signIn(user_id)}`;
  const isHost = async () => (await operate(GET_USER, {}, login)).data.User.get?.has_daily_rentable;
  expect(await isHost()).toBe(false);
  await create(login, { category: 101 });
  expect(await isHost()).toBe(true);

  const another = await create(await signIn(owner), { category: 101 });
  expect(bookings(world).filter(({ listingId }) => listingId === another)).toEqual([]);
});

test('a night costs what its host has set, on every day of the week', async () => {
  const login = await signIn(owner);
  const id = await create(login, { category: 101, price: 300 });
  const prices = async () => {
    const answer = await ask<{ DailyRenting: { days: { price: number }[] } }>(
      `{ DailyRenting { days: getUpcomingListingDailyPrices(listing_id: ${id}) { price } } }`,
      {},
      login,
    );
    return [...new Set(answer.data.DailyRenting.days.map(({ price }) => price))];
  };
  expect(await prices()).toEqual([300]);
  await ask(`mutation { Listing { update(id: ${id}, data: { price: 350 }) { id } } }`, {}, login);
  expect(await prices()).toEqual([350]);
});

test('an uploaded picture comes back in the sizes that are asked for, and its address takes one file', async () => {
  const signed = await ask<{ User: { upload: { url: string; file_name: string } } }>(
    '{ User { upload: getUploadObjectSignedUrl(folder: props, file_type: image, file_extension: jpg) { url file_name } } }',
    {},
    await signIn(),
  );
  const { url, file_name } = signed.data.User.upload;
  const color = { r: 200, g: 30, b: 30 };
  const bytes = await sharp({ create: { width: 800, height: 400, channels: 3, background: color } })
    .jpeg()
    .toBuffer();
  const put = async (type: string) => (await send(url, 'PUT', type, bytes)).status;
  expect([await put('text/html'), await put('image/jpeg'), await put('image/jpeg')]).toEqual([415, 200, 403]);

  const sizes = { '200x0': [200, 100], '200x200': [200, 200], original: [800, 400] };
  for (const [variant, size] of Object.entries(sizes)) {
    const picture = await send(`${server.url}/images/webp/${variant}/props/${file_name}`);
    const { format, width, height } = await sharp(picture.bytes).metadata();
    expect([format, width, height]).toEqual(['webp', ...size]);
  }
});

test('an uploaded video is found by its name without the ending, and so is its still', async () => {
  const token = await signIn();
  const signed = await ask<{ User: { upload: { url: string; file_name: string } } }>(
    '{ User { upload: getUploadObjectSignedUrl(folder: videos, file_type: video, file_extension: mp4) { url file_name } } }',
    {},
    token,
  );
  const { url, file_name } = signed.data.User.upload;
  const bytes = Buffer.from('a film');
  expect((await send(url, 'PUT', 'video/mp4', bytes)).status).toBe(200);

  const name = file_name.replace('.mp4', '');
  const access = await ask<{ User: { address: string } }>(
    'query ($fileName: String!) { User { address: getVideoAccess(fileName: $fileName) } }',
    { fileName: `${name}/${name}_720x1280.mp4` },
    token,
  );
  expect((await send(access.data.User.address)).bytes).toEqual(bytes);
  expect((await send(`${server.url}/s3/thumbnails/${name}.jpg`)).status).toBe(200);
});

test('the partner site copies an office its own listings', async () => {
  const [, , office] = accounts;
  const { listings } = await search({ whereInput: { user_id: { eq: 100003 } } });
  const copy = async (mobile?: number, password = '0000000000') =>
    JSON.parse((await post('/partner/copy', { id: String(listings[0]?.id), mobile, password })).text).result;
  expect(await copy(office?.phone)).toEqual({ status: 'success' });
  expect(await copy(seeker?.phone)).toEqual({ status: 'fail', message: 'not registered' });
  expect(await copy(office?.phone, '1')).toMatchObject({ status: 'fail' });
});

test('faults strike what they name, once or until the reset', async () => {
  await post('/__control/faults', { match: 'getCities', status: 500, error: 'Out of order', once: true });
  await post('/__control/faults', { match: 'Web.cities', body: '{"data":' });
  expect((await ask(GET_CITIES)).errors?.[0]?.message).toBe('Out of order');
  expect((await post('/graphql', { query: GET_CITIES })).text).toBe('{"data":');
  const requests: object[] = await read('/__control/requests');
  expect(requests.at(-1)).toMatchObject({ path: '/graphql', operation: 'getCities', fields: ['Web.cities'] });
  await post('/__control/reset', {});
  expect((await ask(GET_CITIES)).data).toMatchObject({ Web: { cities: expect.any(Array) } });
});

test('running clients hear what happens outside', async () => {
  const stream = await new Promise<IncomingMessage>((resolve) => {
    get(`${server.url}/__control/events`, resolve);
  });
  const events = stream.setEncoding('utf8')[Symbol.asyncIterator]();
  await events.next();
  await post('/__control/connection', { online: false });
  expect((await events.next()).value).toBe('data: {"type":"connection","connected":false}\n\n');
  stream.destroy();
});

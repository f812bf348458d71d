/** @jest-environment node */
import { get, type IncomingMessage, request } from 'node:http';
import sharp from 'sharp';
import { UPSERT_EXTENDED_LISTING } from '@/app/api/listing/owner/documents';
import { GET_LISTING_DETAILS } from '@/app/api/listing/record/documents';
import { SEARCH_LISTING, SEARCH_LISTING_COMBINED } from '@/app/api/listing/search/documents';
import { GET_CITIES } from '@/app/api/places/documents';
import { GET_USER, LISTING_COUNTER, LOGIN, LOGOUT } from '@/app/api/users/documents';
import { asList } from '@/app/core/helpers';
import type { Document, ResponseData as ResponseOf, Variables } from '@/contract/document';
import type { Operations } from '@/contract/generated';
import { measureLowestCpuTime } from '@/testing/measureLowestCpuTime';
import { accounts } from './market/accounts';
import { createDeeds } from './market/deeds';
import { createAgreements } from './resolvers/agreements/stored';
import { getBookings } from './resolvers/dailyRent/bookings';
import { createServer, type LocalServer } from './server';

interface GraphQLResponse {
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

// Uses `node:http`, because the test environment's `fetch` belongs to the client and can't reach this server.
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

async function runQuery<Data = never>(query: string, variables: object = {}, path = '/graphql') {
  const { status, text } = await post(path, { query, variables });
  const response: Omit<GraphQLResponse, 'data'> & { data: Data } = JSON.parse(text);
  return { status, ...response };
}

const runOperation = <Name extends keyof Operations>(
  query: Document<Name>,
  variables: Variables<Name>,
  path?: string,
) => runQuery<ResponseOf<Name>>(query, variables, path);

async function search(variables: Variables<'SEARCH_LISTING'>) {
  const { listings, featured, total } = (await runOperation(SEARCH_LISTING, variables)).data.Search.find;
  return { listings: asList(listings), featured: asList(featured), total };
}

async function signIn(account = seeker) {
  const response = await runOperation(LOGIN, { phone: `0${account?.phone}`, pw: String(account?.password) });
  return `/auth-graphql?token=${response.data.User.login?.token}`;
}

async function create(authPath: string, data: object) {
  const listing = { category: 3, price: 90000, area: 300, location: { lat: 24.806, lng: 46.603 }, ...data };
  const response = await runQuery<{ Listing: { create: { id: number } } }>(
    'mutation ($data: CreateListingInput) { Listing { create(data: $data) { id } } }',
    { data: listing },
    authPath,
  );
  return response.data.Listing.create.id;
}

const lastCode = async () => {
  const codes: { code: string }[] = await read('/__control/codes');
  return codes.at(-1)?.code;
};

test('search applies polygon, conditions, sorting and pagination, and is fast', async () => {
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
  expect(prices).toEqual([...prices].sort((first, second) => first - second));

  const readAll = () => JSON.stringify([...server.world.listings.values()]);
  expect(await measureLowestCpuTime(() => search(variables))).toBeLessThan(
    await measureLowestCpuTime(readAll),
  );
});

test('pagination skips no listing when the offset counts featured rows', async () => {
  const variables = { polygon: capital, whereInput: { category: { eq: 3 } } };
  const { featured, listings } = await search({ ...variables, premium: true });
  const rows = [...featured, ...listings];
  const next = await search({ ...variables, premium: true, fromInput: rows.length });
  const ids = [...rows, ...next.listings].map(({ id }) => id);

  expect(featured).not.toHaveLength(0);
  expect(new Set(ids).size).toBe(rows.length + 50);
  const { listings: plain } = await search({ ...variables, fromInput: 50 });
  expect(ids).toEqual(expect.arrayContaining(plain.map(({ id }) => id)));
});

test('search finds fewer listings in a smaller polygon and none at sea, and matches keywords to places', async () => {
  const whereInput = { category: { inar: [1, 6] } };
  const shift = (lng: number) => capital.map((corner) => ({ ...corner, lng: corner.lng + lng }));
  const triangle = await search({ polygon: capital.slice(0, 3), whereInput });
  const square = await search({ polygon: capital, whereInput });
  expect(triangle.total).toBeGreaterThan(0);
  expect(triangle.total).toBeLessThan(square.total);
  const count = await runOperation(LISTING_COUNTER, { polygon: capital, where: whereInput });
  expect(count.data.Search.count).toBe(square.total);
  expect((await search({ polygon: shift(-9), whereInput })).total).toBe(0);

  const named = await search({ whereInput: { keyword: 'الملقا' } });
  expect(named.total).toBeGreaterThan(0);
  expect(named.listings.every(({ district_id }) => district_id === 36)).toBe(true);
});

test('daily-rent search leaves out booked units and returns the price of the stay', async () => {
  const { listings } = await search({ whereInput: { category: { inar: [101, 103] }, city_id: { eq: 21 } } });
  const id = listings[0]?.id;
  const reserved = await runQuery<{ DailyRenting: { days: { reserved_date: number }[] } }>(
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

  // The search result must contain the same price as the unit's own screen.
  const start = day + 86400000 * 200;
  const availableListing = (await find(start, 3)).listings.find((listing) => listing.id === id);
  const dates = `start_date: ${start}, end_date: ${start + 86400000 * 3}`;
  const stay = await runQuery<{ DailyRenting: { price: { discounted_price: number } } }>(
    `{ DailyRenting {
      price: getCalculatedBookingPriceWithDiscount(listing_id: ${id}, ${dates}) { discounted_price }
    } }`,
  );
  expect(availableListing?.range_price).toBe(stay.data.DailyRenting.price.discounted_price);
});

test('errors name the unknown field or the wrong argument', async () => {
  const cases = [
    ['{ Web { streets } }', {}, 'streets'],
    [SEARCH_LISTING, { whereInput: { colour: { eq: 1 } } }, 'colour'],
    [SEARCH_LISTING, { whereInput: { pool: { eq: 'yes' } } }, 'yes'],
    [SEARCH_LISTING_COMBINED, {}, 'whereInput'],
    ['{ Listing { get(id: 1) { id } } }', {}, 'Listing not found'],
    ['{ User { msgs } }', {}, 'Please sign in first'],
  ] as const;
  for (const [query, variables, message] of cases) {
    expect((await runQuery(query, variables)).errors?.[0]?.message).toContain(message);
  }
});

test('the authenticated endpoint rejects a token that is wrong, signed out or expired', async () => {
  const refused = { status: 401, AuthError: true };
  expect(await runQuery(GET_USER, {}, '/auth-graphql?token=wrong')).toMatchObject(refused);
  expect((await runQuery(GET_USER, {}, '/auth-graphql?token=null')).errors?.[0]?.message).toBe(
    'Please sign in first',
  );
  expect((await runQuery(LOGIN, { phone: '500000001', pw: 'guess' })).errors).toHaveLength(1);

  const authPath = await signIn();
  expect((await runQuery(GET_USER, {}, authPath)).data).toMatchObject({
    User: { get: { phone: seeker?.phone } },
  });
  await runQuery(LOGOUT, {}, authPath);
  expect(await runQuery(GET_USER, {}, authPath)).toMatchObject(refused);

  const later = await signIn();
  await post('/__control/expire', {});
  expect(await runQuery(GET_USER, {}, later)).toMatchObject(refused);
});

test('registration accepts only the code that was sent, and only once', async () => {
  const verify = (vcode: string | undefined) =>
    runQuery(
      'mutation ($vcode: String!) { User { verify(phone: "0512345678", vcode: $vcode, pw: "secret12") { token } } }',
      { vcode },
    );
  await runQuery('mutation { User { create(phone: "0512345678") { user_id } } }');
  const code = await lastCode();
  expect((await verify('000000')).errors?.[0]?.message).toBe('Incorrect verification code');
  expect((await verify(code)).errors).toBeUndefined();
  expect((await verify(code)).errors).toHaveLength(1);
  expect(await signIn({ phone: 512345678, password: 'secret12', name: '' })).toMatch(/token=\w{20}/);
});

test('only searches for marketing requests find a new one, at its location, and only its owner can close it', async () => {
  const authPath = await signIn(owner);
  const price = 2345678;
  const id = await create(authPath, { price, pool: true });
  const find = (published: number) =>
    search({ polygon: capital, whereInput: { price: { eq: price }, published: { eq: published } } });
  expect((await find(1)).total).toBe(0);
  // The client shows the price of an unpublished listing only to its owner and to subscribed brokers.
  const request = { id, published: 0, pool: 1, district_id: 36, city_id: 21 };
  expect((await find(0)).listings).toMatchObject([request]);
  const query = `{ Listing { views(id: ${id}) get(id: ${id}) { content } details: getListingExtendedDetails(id: ${id}) { wifi ac_type } } }`;
  // New listings have no generated text, details or views. Only sample listings do.
  expect((await runQuery(query)).data).toEqual({
    Listing: { views: 0, get: { content: '' }, details: null },
  });

  const close = `mutation { Listing { close(id: ${id}) { id } } }`;
  expect((await runQuery(close, {}, await signIn(seeker))).errors).toHaveLength(1);
  expect((await runQuery(close, {}, authPath)).errors).toBeUndefined();
  expect((await find(0)).total).toBe(0);
});

test('visitors see that a listing is closed until its owner restores it', async () => {
  const authPath = await signIn(owner);
  const id = await create(authPath, {});
  const fields = '{ alert_box { for_searcher { show } for_subscriber { show } for_listing_owner { show } } }';
  const read = async () => (await runQuery(`{ Listing { listing: get(id: ${id}) ${fields} } }`)).data;
  const notices = (show: boolean) => ({
    Listing: {
      listing: {
        alert_box: { for_searcher: { show }, for_subscriber: { show }, for_listing_owner: { show: false } },
      },
    },
  });
  expect(await read()).toEqual(notices(false));
  await runQuery(`mutation { Listing { close(id: ${id}) { id } } }`, {}, authPath);
  expect(await read()).toEqual(notices(true));
  const restore = `mutation { Listing { listing: reOpen(id: ${id}) ${fields} } }`;
  expect((await runQuery(restore, {}, authPath)).data).toEqual(notices(false));
});

test('ids of deleted users and listings are not reused', async () => {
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
  'a listing of category %i requires a license fee of %i riyals once its deed is known, and is then published',
  async (category, fee) => {
    const authPath = await signIn(owner);
    const id = await create(authPath, { category });
    const read = async () =>
      (await runOperation(GET_LISTING_DETAILS, { id }, authPath)).data.Listing.getFullDetails;
    const [deed] = createDeeds(server.world);
    const details = {
      rega_deed_id: deed?.number,
      rega_deed_owner_type: deed?.ownerType,
      rega_deed_owner_id: deed?.ownerId,
      rega_contract_approver_birth_date: deed?.birthDate,
    };
    // The client gets the fee before the deed is sent, but no payment popup yet.
    const transaction_type = { value: fee };
    expect(await read()).toMatchObject({ paid: 0, listing_space_fees: { transaction_type, popup: null } });
    await runOperation(UPSERT_EXTENDED_LISTING, { id, details }, authPath);
    const popup = { text_en: expect.stringContaining(`${fee} SAR`) };
    expect(await read()).toMatchObject({ paid: 0, listing_space_fees: { transaction_type, popup } });
    expect(server.world.listings.get(id)?.published).toBe(0);
    await runQuery(
      `mutation ($payload: String!) { User { payment_methods_center {
        makePointsPayment(transaction_type: 26, payload: $payload)
      } } }`,
      { payload: JSON.stringify({ listing_id: id }) },
      authPath,
    );
    expect(await read()).toMatchObject({ paid: 1, listing_space_fees: { popup: null } });
    expect(server.world.listings.get(id)?.published).toBe(1);
  },
);

test('signing in returns the same number of listings as later requests', async () => {
  const owner = accounts.find(({ phone }) => phone === 500000002);
  const { data } = await runOperation(LOGIN, { phone: `0${owner?.phone}`, pw: String(owner?.password) });
  const later = await runQuery<{ User: { get: object } }>(GET_USER, {}, await signIn(owner));
  const listings = data.User.login?.user.listings;
  expect(listings).toBeGreaterThan(0);
  expect(later.data.User.get).toMatchObject({ listings });
});

test('an office member finds the listings they manage, and is their contact', async () => {
  const authPath = await signIn(accounts.find(({ phone }) => phone === 500000006));
  const query =
    '{ Listing { getMyListings(offset: 0) { listings { user_id employee_user_id employee { name } } } } }';
  const response = await runQuery<{ Listing: { getMyListings: { listings: object[] } } }>(
    query,
    {},
    authPath,
  );
  const { listings } = response.data.Listing.getMyListings;
  expect(listings.length).toBeGreaterThan(0);
  const contact = { user_id: 100005, employee_user_id: 100006, employee: { name: 'فهد العتيبي' } };
  for (const listing of listings) expect(listing).toEqual(contact);
});

test('a listing added by an office member also belongs to the manager, and the member who starts a campaign pays', async () => {
  const [manager, member] = accounts.filter(({ phone }) => [500000005, 500000006].includes(phone));
  Object.assign(server.world.findByPhone(member?.phone ?? 0) ?? {}, { points_balance: 5000 });
  const authPath = await signIn(member);
  const id = await create(authPath, { category: 101 });
  const terms = `listing_id: ${id}, daily_budget: 1000, start_datetime: ${Date.now()}, campaign_category: PROMOTED`;
  await runQuery(`mutation { SovCampaign { create(data: { ${terms} }) { id } } }`, {}, authPath);

  const look = `{
    Listing { getMyListings(offset: 0) { listings { id } } }
    SovCampaign { list { list { listing_id status } } }
    User { getFees { list { content } } }
  }`;
  for (const [person, fees] of [
    [manager, []],
    [member, expect.arrayContaining([{ content: 'Promotion campaign' }])],
  ] as const) {
    const { data } = await runQuery<object>(look, {}, await signIn(person));
    expect(data).toMatchObject({
      Listing: { getMyListings: { listings: expect.arrayContaining([{ id }]) } },
      SovCampaign: { list: { list: [{ listing_id: id, status: 'ACTIVE' }] } },
      User: { getFees: { list: fees } },
    });
  }
  const { listings } = await search({ whereInput: { user_id: { eq: 100006 } } });
  expect(listings).toContainEqual(expect.objectContaining({ id, user_id: 100005 }));
});

test('the sample data is consistent', async () => {
  const { world } = server;
  for (const { apartment_in_villa, fl } of world.listings.values()) {
    if (apartment_in_villa) expect(fl).toBeLessThan(4);
  }
  // Riyadh is UTC+3: bookings are paid at 10 a.m. local time or later.
  for (const { paidAt } of getBookings(world)) expect(new Date(paidAt).getUTCHours()).toBeGreaterThan(6);
  const [agreement] = world.getOrCreate(createAgreements);
  const document = await send(`${server.url}/s3/agents-verification/${agreement?.uuid}.pdf`);
  expect(document.text).toContain('/Count 2');
});

test('a user becomes a host with their first daily rental, and new rentals have no bookings', async () => {
  await post('/__control/reset', {});
  const { world } = server;
  const { user_id } = world.register(512345672);
  const authPath = `/auth-graphql?token=${world.signIn(user_id)}`;
  const isHost = async () => (await runOperation(GET_USER, {}, authPath)).data.User.get?.has_daily_rentable;
  expect(await isHost()).toBe(false);
  await create(authPath, { category: 101 });
  expect(await isHost()).toBe(true);

  const another = await create(await signIn(owner), { category: 101 });
  expect(getBookings(world).filter(({ listingId }) => listingId === another)).toEqual([]);
});

test('every night costs the price that the host has set', async () => {
  const authPath = await signIn(owner);
  const id = await create(authPath, { category: 101, price: 300 });
  const prices = async () => {
    const response = await runQuery<{ DailyRenting: { days: { price: number }[] } }>(
      `{ DailyRenting { days: getUpcomingListingDailyPrices(listing_id: ${id}) { price } } }`,
      {},
      authPath,
    );
    return [...new Set(response.data.DailyRenting.days.map(({ price }) => price))];
  };
  expect(await prices()).toEqual([300]);
  await runQuery(`mutation { Listing { update(id: ${id}, data: { price: 350 }) { id } } }`, {}, authPath);
  expect(await prices()).toEqual([350]);
});

test('an uploaded picture is served in the requested sizes, and its upload URL accepts one file', async () => {
  const signed = await runQuery<{ User: { upload: { url: string; file_name: string } } }>(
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

test('an uploaded video and its thumbnail are served by the name without extension', async () => {
  const token = await signIn();
  const signed = await runQuery<{ User: { upload: { url: string; file_name: string } } }>(
    '{ User { upload: getUploadObjectSignedUrl(folder: videos, file_type: video, file_extension: mp4) { url file_name } } }',
    {},
    token,
  );
  const { url, file_name } = signed.data.User.upload;
  const bytes = Buffer.from('a film');
  expect((await send(url, 'PUT', 'video/mp4', bytes)).status).toBe(200);

  const name = file_name.replace('.mp4', '');
  const access = await runQuery<{ User: { address: string } }>(
    'query ($fileName: String!) { User { address: getVideoAccess(fileName: $fileName) } }',
    { fileName: `${name}/${name}_720x1280.mp4` },
    token,
  );
  expect((await send(access.data.User.address)).bytes).toEqual(bytes);
  expect((await send(`${server.url}/s3/thumbnails/${name}.jpg`)).status).toBe(200);
});

test('the partner site copies listings only for offices', async () => {
  const [, , office] = accounts;
  const { listings } = await search({ whereInput: { user_id: { eq: 100003 } } });
  const copy = async (mobile?: number, password = '0000000000') =>
    JSON.parse((await post('/partner/copy', { id: String(listings[0]?.id), mobile, password })).text).result;
  expect(await copy(office?.phone)).toEqual({ status: 'success' });
  expect(await copy(seeker?.phone)).toEqual({ status: 'fail', message: 'not registered' });
  expect(await copy(office?.phone, '1')).toMatchObject({ status: 'fail' });
});

test('simulated faults affect only what they name, once or until the reset', async () => {
  await post('/__control/faults', { match: 'getCities', status: 500, error: 'Out of order', once: true });
  await post('/__control/faults', { match: 'Web.cities', body: '{"data":' });
  expect((await runQuery(GET_CITIES)).errors?.[0]?.message).toBe('Out of order');
  expect((await post('/graphql', { query: GET_CITIES })).text).toBe('{"data":');
  const requests: object[] = await read('/__control/requests');
  expect(requests.at(-1)).toMatchObject({ path: '/graphql', operation: 'getCities', fields: ['Web.cities'] });
  await post('/__control/reset', {});
  expect((await runQuery(GET_CITIES)).data).toMatchObject({ Web: { cities: expect.any(Array) } });
});

test('connected clients receive simulated events', async () => {
  const stream = await new Promise<IncomingMessage>((resolve) => {
    get(`${server.url}/__control/events`, resolve);
  });
  const events = stream.setEncoding('utf8')[Symbol.asyncIterator]();
  await events.next();
  await post('/__control/connection', { online: false });
  expect((await events.next()).value).toBe('data: {"type":"connection","connected":false}\n\n');
  stream.destroy();
});

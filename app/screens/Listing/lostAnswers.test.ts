import { appConfig } from '@/app/core/config';
import { type AppStore, setAppStore } from '@/app/core/store';
import { type Account, server } from '@/testing/server';
import {
  getListingBiddingDetailsAuth,
  sendBiddingOfferOtp,
  verifyOtpAndSubmitBiddingOffer,
} from './bidding/operations';
import { addComment, getListingComments } from './questions/operations';

function signIn(account: Account) {
  const user = server.person(account);
  setAppStore({ getState: () => ({ auth: { user } }) } as unknown as AppStore);
  appConfig.tokens.auth.current = server.world.signIn(user.user_id);
}

beforeAll(() => {
  jest.spyOn(console, 'info').mockImplementation();
});

test('a question is asked once, whoever else asks the same', async () => {
  const [listing_id = 0] = server.world.listings.keys();
  const ask = () => addComment({ listing_id, comment: 'Is it quiet?' });
  const count = async () =>
    (await getListingComments({ listing_id, page_size: 5, last_comment_id: '' }))?.total ?? 0;
  const before = await count();
  signIn('broker');
  await ask();

  signIn('seeker');
  await server.fail({ match: 'addComment', status: 502, once: true });
  await expect(ask()).rejects.toThrow();
  await server.fail({ match: 'addComment', isLost: true, once: true });
  await expect(ask()).rejects.toThrow();
  expect(await ask()).toMatchObject({ created_by: server.person('seeker').user_id });
  expect(await count()).toBe(before + 2);
});

test('after an answer without its result the list is looked in, after a refusal it is not', async () => {
  signIn('seeker');
  const [listing_id = 0] = server.world.listings.keys();
  const ask = () => addComment({ listing_id, comment: 'Is it sunny?' });
  const looks = async () => (await server.requests('getListingComments')).length;
  const before = await looks();
  await server.fail({
    match: 'addComment',
    body: '{"data":{"ListingComments":{"addComment":false}}}',
    once: true,
  });
  await expect(ask()).rejects.toThrow();
  await server.fail({ match: 'addComment', body: '{}', once: true });
  await expect(ask()).rejects.toThrow();
  expect(await looks()).toBe(before);
  await ask();
  expect(await looks()).toBe(before + 1);
});

test('an offer that is there is not called wrong for its used code', async () => {
  signIn('seeker');
  const sales = [...server.world.listings.values()].filter((one) => one.biddable && one.status === 0);
  const listing_id = sales[0]?.id ?? 0;
  const sale = await getListingBiddingDetailsAuth({ listing_id });
  const { listing_bidding_id = 0, min_offer_amount } = sale ?? {};
  await sendBiddingOfferOtp({ listing_bidding_id });
  const otp_code = String((await server.codes()).at(-1)?.code);
  const offer = { listing_bidding_id, otp_code, offer_amount: Number(min_offer_amount) + 5000 };
  await server.fail({ match: 'verifyOtpAndSubmitBiddingOffer', isLost: true, once: true });
  await expect(verifyOtpAndSubmitBiddingOffer(listing_id, offer)).rejects.toThrow();
  expect(await verifyOtpAndSubmitBiddingOffer(listing_id, offer)).toBe(true);
});

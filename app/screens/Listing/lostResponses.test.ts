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

test('sends a question once after a lost response, even if another user has asked the same question', async () => {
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

test('looks for the question in the list after an empty response, but not after a rejection', async () => {
  signIn('seeker');
  const [listing_id = 0] = server.world.listings.keys();
  const ask = () => addComment({ listing_id, comment: 'Is it sunny?' });
  const countListRequests = async () => (await server.requests('getListingComments')).length;
  const before = await countListRequests();
  await server.fail({
    match: 'addComment',
    body: '{"data":{"ListingComments":{"addComment":false}}}',
    once: true,
  });
  await expect(ask()).rejects.toThrow();
  await server.fail({ match: 'addComment', body: '{}', once: true });
  await expect(ask()).rejects.toThrow();
  expect(await countListRequests()).toBe(before);
  await ask();
  expect(await countListRequests()).toBe(before + 1);
});

test('accepts a repeated offer that the server already has, although its code was used', async () => {
  signIn('seeker');
  const quickSales = [...server.world.listings.values()].filter(
    (listing) => listing.biddable && listing.status === 0,
  );
  const listing_id = quickSales[0]?.id ?? 0;
  const sale = await getListingBiddingDetailsAuth({ listing_id });
  const { listing_bidding_id = 0, min_offer_amount } = sale ?? {};
  await sendBiddingOfferOtp({ listing_bidding_id });
  const otp_code = String((await server.codes()).at(-1)?.code);
  const offer = { listing_bidding_id, otp_code, offer_amount: Number(min_offer_amount) + 5000 };
  await server.fail({ match: 'verifyOtpAndSubmitBiddingOffer', isLost: true, once: true });
  await expect(verifyOtpAndSubmitBiddingOffer(listing_id, offer)).rejects.toThrow();
  expect(await verifyOtpAndSubmitBiddingOffer(listing_id, offer)).toBe(true);
});

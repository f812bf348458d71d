import { parseCard } from '@/local-server/gateway/testCards';
import { RemoteControl } from '@/local-server/remoteControl';
import { type AgreementStatus, addAgreement } from '@/local-server/resolvers/agreements/stored';
import { startBoost } from '@/local-server/resolvers/boosts';
import { getBookings } from '@/local-server/resolvers/dailyRent/bookings';
import { DAY } from '@/local-server/resolvers/dailyRent/calendar';
import { saveCard } from '@/local-server/resolvers/payments/cards';
import { createServer, type LocalServer } from '@/local-server/server';
import { ignoreRequestErrorsFromNowOn, setTestServerUrl, waitForResponses } from './network';

const phones = {
  seeker: 500000001,
  owner: 500000002,
  broker: 500000003,
  newOwner: 500000004,
  manager: 500000005,
  member: 500000006,
  invited: 500000007,
};

export type Account = keyof typeof phones;

class TestServer extends RemoteControl {
  constructor(private readonly local: LocalServer) {
    super(local.url);
  }

  /** All data of the server. Tests may read and change it. */
  get world() {
    return this.local.world;
  }

  /** Holds a response back. Returns a function that releases it and waits until the app has handled it. */
  override async hold(...args: Parameters<RemoteControl['hold']>) {
    const release = await super.hold(...args);
    return async () => {
      await release();
      await waitForResponses();
    };
  }

  person(account: Account) {
    const person = this.world.findByPhone(phones[account]);
    if (!person) throw new Error(`The account ${account} was deleted`);
    return person;
  }

  /** Saves a payment card for the account, as if the user had paid with the card before. */
  addSavedCard(account: Account, number: string, expiry = '4012') {
    const card = parseCard(number, expiry);
    if (!card) throw new Error(`${number} is not a card number`);
    const { world } = this;
    const user = this.person(account);
    saveCard({ world, user, token: undefined, language: 'ar', origin: this.url }, card);
  }

  /** Promotes a listing, as if its owner had paid for this many views. */
  promoteListing = (id: number, views: number) => startBoost(this.world, id, views);

  /** Adds a booking, as if a guest had paid for this night. */
  addBooking(listingId: number, night: number) {
    const [booking] = getBookings(this.world);
    if (!booking) throw new Error('The sample data contain no booking');
    const stay = { listingId, status: 'PAID', start: night, end: night + DAY } as const;
    getBookings(this.world).push({ ...booking, ...stay });
  }

  /** Adds a marketing agreement for a villa, and returns the agreement's id. */
  addAgreement(account: Account, status?: AgreementStatus) {
    const villa = { category_id: 3, property_deed_id: '310000000001', property_value: 1_000_000 };
    return addAgreement(this.world, this.person(account).user_id, villa, status).id;
  }

  close = () => this.local.close();
}

/** The local server with its sample data. Each test file has its own server. */
export let server: TestServer;

beforeAll(async () => {
  server = new TestServer(await createServer());
  setTestServerUrl(server.url);
});

afterAll(() => {
  ignoreRequestErrorsFromNowOn();
  return server.close();
});

import { type AgreementStatus, addAgreement } from '@/local-server/answers/agreements/stored';
import { startBoost } from '@/local-server/answers/boosts';
import { bookings } from '@/local-server/answers/dailyRent/bookings';
import { DAY } from '@/local-server/answers/dailyRent/calendar';
import { saveCard } from '@/local-server/answers/payments/cards';
import { readCard } from '@/local-server/gateway/testCards';
import { RemoteControl } from '@/local-server/remoteControl';
import { createServer, type LocalServer } from '@/local-server/server';
import { connectTo, endRequests, settle } from './network';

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

  /** What the server knows, to be read and changed. */
  get world() {
    return this.local.world;
  }

  /** Letting go ends when the client has dealt with the answer. */
  override async hold(...held: Parameters<RemoteControl['hold']>) {
    const release = await super.hold(...held);
    return async () => {
      await release();
      await settle();
    };
  }

  person(account: Account) {
    const person = this.world.findByPhone(phones[account]);
    if (!person) throw new Error(`The ${account} is gone`);
    return person;
  }

  /** As if somebody had paid with a card before. */
  keepCard(account: Account, number: string, expiry = '4012') {
    const card = readCard(number, expiry);
    if (!card) throw new Error(`${number} is no card`);
    const { world } = this;
    const user = this.person(account);
    saveCard({ world, user, token: undefined, language: 'ar', origin: this.url }, card);
  }

  /** As if the owner had paid for this many views. */
  promote = (id: number, views: number) => startBoost(this.world, id, views);

  /** As if a guest had paid for this night. */
  book(listingId: number, night: number) {
    const [booking] = bookings(this.world);
    if (!booking) throw new Error('Nobody has ever booked');
    const stay = { listingId, status: 'PAID', start: night, end: night + DAY } as const;
    bookings(this.world).push({ ...booking, ...stay });
  }

  /** A marketing agreement on a villa, and its number. */
  agree(account: Account, status?: AgreementStatus) {
    const villa = { category_id: 3, property_deed_id: '310000000001', property_value: 1_000_000 };
    return addAgreement(this.world, this.person(account).user_id, villa, status).id;
  }

  close = () => this.local.close();
}

/** The server of one test file, with the sample data. */
export let server: TestServer;

beforeAll(async () => {
  server = new TestServer(await createServer());
  connectTo(server.url);
});

afterAll(() => {
  endRequests();
  return server.close();
});

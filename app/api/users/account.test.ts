import { type AppStore, setAppStore } from '@/app/core/store';
import { server } from '@/testing/server';
import { changePassword, createUser, forgetPassword, updateForgetPassword, verify } from '.';

const newcomer = '0512345678';
const known = '0500000001';
const codeFor = async (phone: string) => {
  const sent = (await server.codes()).find(({ sentTo }) => sentTo === Number(phone));
  return String(sent?.code);
};

beforeAll(() => {
  setAppStore({ getState: () => ({ auth: {} }) } as AppStore);
  jest.spyOn(console, 'info').mockImplementation();
});
beforeEach(() => server.reset());

async function register() {
  await createUser({ phone: newcomer });
  const vcode = await codeFor(newcomer);
  return () => verify({ phone: newcomer, vcode, pw: 'secret12' });
}
async function reset() {
  await forgetPassword(known);
  const vcode = await codeFor(known);
  return () => updateForgetPassword({ phone: known, vcode, pw: 'secret12' });
}
const change = async () => () => changePassword({ phone: known, pw: 'seeker123', npw: 'secret12' });

test.each([
  ['verify', register, newcomer],
  ['updateForgetPassword', reset, known],
  ['changePassword', change, known],
])(
  '%s: a password whose answer was lost opens the account, one that never arrived is sent again',
  async (operation, prepare, phone) => {
    const set = await prepare();
    await server.fail({ match: operation, status: 502, once: true });
    await expect(set()).rejects.toThrow();
    await server.fail({ match: operation, isLost: true, once: true });
    await expect(set()).rejects.toThrow();
    expect(await server.requests(operation)).toHaveLength(2);

    await server.fail({ match: 'login', status: 502, once: true });
    await expect(set()).rejects.toThrow();
    expect(await set()).toMatchObject({ token: expect.any(String), user: { phone: Number(phone) } });
    expect(await server.requests(operation)).toHaveLength(2);
  },
);

import { type AppStore, setAppStore } from '@/app/core/store';
import { server } from '@/testing/server';
import { changePassword, createUser, forgetPassword, setLogin, updateForgetPassword, verify } from '.';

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
  return (pw = 'secret12') => verify({ phone: newcomer, vcode, pw });
}
async function reset() {
  await forgetPassword(known);
  const vcode = await codeFor(known);
  return (pw = 'secret12') => updateForgetPassword({ phone: known, vcode, pw });
}
const change =
  async () =>
  (npw = 'secret12') =>
    changePassword({ phone: known, pw: 'seeker123', npw });

const ways = [
  ['verify', register, newcomer],
  ['updateForgetPassword', reset, known],
  ['changePassword', change, known],
] as const;

test.each(ways)(
  '%s: a password whose answer was lost opens the account, one that never arrived is sent again',
  async (operation, prepare, phone) => {
    const set = await prepare();
    await server.fail({ match: operation, status: 502, once: true });
    await expect(set()).rejects.toThrow();
    await server.fail({ match: operation, isLost: true, once: true });
    await expect(set()).rejects.toThrow();
    expect(await server.requests(operation)).toHaveLength(2);

    for (const fault of [{ status: 502 }, { body: '{}' }]) {
      await server.fail({ match: 'login', ...fault, once: true });
      await expect(set()).rejects.toThrow();
    }
    expect(await set()).toMatchObject({ token: expect.any(String), user: { phone: Number(phone) } });
    expect(await server.requests(operation)).toHaveLength(2);
  },
);

test.each(ways)(
  '%s: a password that was corrected after a lost answer holds',
  async (operation, prepare, phone) => {
    const set = await prepare();
    await server.fail({ match: operation, isLost: true, once: true });
    await expect(set()).rejects.toThrow();
    expect(await set('other123')).toMatchObject({ user: { phone: Number(phone) } });
    expect(await setLogin({ phone, password: 'other123' })).toBeTruthy();
  },
);

test('what was sent before opens nothing to whoever has no code', async () => {
  const set = await reset();
  await server.fail({ match: 'updateForgetPassword', isLost: true, once: true });
  await expect(set()).rejects.toThrow();
  await expect(updateForgetPassword({ phone: known, vcode: '000000', pw: 'other123' })).rejects.toThrow();
  expect(await setLogin({ phone: known, password: 'secret12' })).toBeTruthy();
});

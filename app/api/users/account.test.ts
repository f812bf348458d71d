import { type AppStore, setAppStore } from '@/app/core/store';
import { server } from '@/testing/server';
import { changePassword, createUser, forgetPassword, setLogin, updateForgetPassword, verify } from '.';

const newPhone = '0512345678';
const knownPhone = '0500000001';
const getCode = async (phone: string) => {
  const sent = (await server.codes()).find(({ sentTo }) => sentTo === Number(phone));
  return String(sent?.code);
};

beforeAll(() => {
  setAppStore({ getState: () => ({ auth: {} }) } as AppStore);
  jest.spyOn(console, 'info').mockImplementation();
});
beforeEach(() => server.reset());

async function register() {
  await createUser({ phone: newPhone });
  const vcode = await getCode(newPhone);
  return (pw = 'secret12') => verify({ phone: newPhone, vcode, pw });
}
async function reset() {
  await forgetPassword(knownPhone);
  const vcode = await getCode(knownPhone);
  return (pw = 'secret12') => updateForgetPassword({ phone: knownPhone, vcode, pw });
}
const change =
  async () =>
  (npw = 'secret12') =>
    changePassword({ phone: knownPhone, pw: 'seeker123', npw });

const passwordMutations = [
  ['verify', register, newPhone],
  ['updateForgetPassword', reset, knownPhone],
  ['changePassword', change, knownPhone],
] as const;

test.each(passwordMutations)(
  '%s: a retry signs in if only the response was lost, and otherwise sends the password again',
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

test.each(passwordMutations)(
  '%s: a password that was corrected after a lost response is valid',
  async (operation, prepare, phone) => {
    const set = await prepare();
    await server.fail({ match: operation, isLost: true, once: true });
    await expect(set()).rejects.toThrow();
    expect(await set('other123')).toMatchObject({ user: { phone: Number(phone) } });
    expect(await setLogin({ phone, password: 'other123' })).toBeTruthy();
  },
);

test("a retry with a wrong code doesn't sign in with the password sent before", async () => {
  const set = await reset();
  await server.fail({ match: 'updateForgetPassword', isLost: true, once: true });
  await expect(set()).rejects.toThrow();
  await expect(
    updateForgetPassword({ phone: knownPhone, vcode: '000000', pw: 'other123' }),
  ).rejects.toThrow();
  expect(await setLogin({ phone: knownPhone, password: 'secret12' })).toBeTruthy();
});

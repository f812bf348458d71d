import { setLogout } from '@/app/api/users';
import { captureException } from '@/app/core/crashReporting';
import { readJson } from '@/app/core/helpers';
import { isRejection } from '@/app/core/request';
import { aText, listOf } from '@/app/core/shapes';
import { credentials } from '@/platform/credentials';

// In the encrypted store, for until then they open the account.
const PLACE = 'former-logins';
const aList = listOf(aText);
const read = async () => aList(readJson(await credentials.read(PLACE))) ?? [];

let turn: Promise<unknown> = Promise.resolve();

function change(next: (tokens: string[]) => string[]) {
  turn = turn
    .then(async () => {
      const tokens = next(await read());
      await (tokens.length ? credentials.save(PLACE, JSON.stringify(tokens)) : credentials.remove(PLACE));
    })
    .catch(captureException);
  return turn;
}

async function end(token: string) {
  const isOver = await setLogout({ token, showErrors: false }).then(() => true, isRejection);
  if (isOver) await change((tokens) => tokens.filter((other) => other !== token));
}

/** Nobody waits for it: without a connection the server hears of it when the line is back. */
export async function endOnServer(token: string) {
  await change((tokens) => [...tokens, token]);
  await end(token);
}

/** Tells the server of the sign-outs that it has not heard of. */
export async function endFormerLogins() {
  const tokens = await read().catch(() => []);
  await Promise.all(tokens.map(end));
}

import { setLogout } from '@/app/api/users';
import { captureException } from '@/app/core/crashReporting';
import { parseJsonOrNull } from '@/app/core/helpers';
import { createListParser, parseString } from '@/app/core/parsers';
import { isFinalFailure } from '@/app/core/request';
import { credentials } from '@/platform/credentials';

// Name of the encrypted entry with the tokens of unconfirmed sign-outs. These tokens still give access to the
// account.
const CREDENTIAL_NAME = 'former-logins';
const parseTokens = createListParser(parseString);
const readTokens = async () => parseTokens(parseJsonOrNull(await credentials.read(CREDENTIAL_NAME))) ?? [];

let pendingWrite: Promise<unknown> = Promise.resolve();

function changeTokens(next: (tokens: string[]) => string[]) {
  pendingWrite = pendingWrite
    .then(async () => {
      const tokens = next(await readTokens());
      await (tokens.length
        ? credentials.save(CREDENTIAL_NAME, JSON.stringify(tokens))
        : credentials.remove(CREDENTIAL_NAME));
    })
    .catch(captureException);
  return pendingWrite;
}

async function requestSignOut(token: string) {
  const isSignedOut = await setLogout({ token, showErrors: false }).then(() => true, isFinalFailure);
  if (isSignedOut) await changeTokens((tokens) => tokens.filter((other) => other !== token));
}

/**
 * Ends a session on the server. There is no need to wait for the result: if the request fails,
 * `retryPendingSignOuts` repeats it when the connection returns.
 */
export async function signOutOnServer(token: string) {
  await changeTokens((tokens) => [...tokens, token]);
  await requestSignOut(token);
}

/** Repeats all sign-outs that the server hasn't confirmed yet. */
export async function retryPendingSignOuts() {
  const tokens = await readTokens().catch(() => []);
  await Promise.all(tokens.map(requestSignOut));
}

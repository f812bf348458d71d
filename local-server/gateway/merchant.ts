import { createHash, randomBytes } from 'node:crypto';
import type { World } from '../world';

const randomText = (bytes: number) => randomBytes(bytes).toString('hex');

const createMerchantAccount = () => ({
  accessCode: randomText(10),
  identifier: randomText(4),
  phrase: randomText(16),
  // Maps encrypted texts to payment details. The client gets only the encrypted text.
  payloads: new Map<string, string>(),
});

/** Returns the marketplace's account at the payment gateway. */
export const getMerchantAccount = (world: World) => world.getOrCreate(createMerchantAccount);

export function signPaymentRequest(world: World, text: string) {
  const { phrase } = getMerchantAccount(world);
  return createHash('sha256').update(`${phrase}${text}${phrase}`).digest('hex');
}

/** Checks a request's signature, which covers all other fields in the order in which they were sent. */
export function hasValidSignature(world: World, { signature, ...fields }: Record<string, unknown>) {
  const { accessCode, identifier } = getMerchantAccount(world);
  return (
    fields.access_code === accessCode &&
    fields.merchant_identifier === identifier &&
    signature === signPaymentRequest(world, JSON.stringify(fields))
  );
}

export function encryptPaymentPayload(world: World, payload: string) {
  const encrypted = randomText(24);
  getMerchantAccount(world).payloads.set(encrypted, payload);
  return encrypted;
}

/** Returns what a payment is for: its decrypted details, or only its type if there are no details. */
export function decryptPaymentPayload(
  world: World,
  encrypted: unknown,
  type: unknown,
): Record<string, unknown> {
  const payload = getMerchantAccount(world).payloads.get(String(encrypted));
  return payload ? JSON.parse(payload) : { type };
}

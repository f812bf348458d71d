import { createHash, randomBytes } from 'node:crypto';
import type { World } from '../world';

const randomText = (bytes: number) => randomBytes(bytes).toString('hex');

const createMerchant = () => ({
  accessCode: randomText(10),
  identifier: randomText(4),
  phrase: randomText(16),
  // What is paid for, under the text that stands for it outside the server.
  payloads: new Map<string, string>(),
});

/** The account that the marketplace has at the gateway. */
export const merchant = (world: World) => world.keep(createMerchant);

export function sign(world: World, text: string) {
  const { phrase } = merchant(world);
  return createHash('sha256').update(`${phrase}${text}${phrase}`).digest('hex');
}

/** Whether the fields came as they were signed, in the same order. */
export function isGenuine(world: World, { signature, ...fields }: Record<string, unknown>) {
  const { accessCode, identifier } = merchant(world);
  return (
    fields.access_code === accessCode &&
    fields.merchant_identifier === identifier &&
    signature === sign(world, JSON.stringify(fields))
  );
}

export function encryptPayload(world: World, payload: string) {
  const encrypted = randomText(24);
  merchant(world).payloads.set(encrypted, payload);
  return encrypted;
}

/** From either of the two fields in which a request tells what it pays for. */
export function readPayload(world: World, encrypted: unknown, type: unknown): Record<string, unknown> {
  const payload = merchant(world).payloads.get(String(encrypted));
  return payload ? JSON.parse(payload) : { type };
}

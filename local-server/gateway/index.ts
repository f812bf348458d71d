import { randomBytes } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { GraphQLError } from 'graphql';
import type { Context } from '../context';
import { readBody, readJson, sendJson } from '../http/body';
import type { World } from '../world';
import { renderPaymentConfirmationPage } from './challengePage';
import { chargeCard, finishPendingPayment } from './charge';
import { decryptPaymentPayload, hasValidSignature } from './merchant';
import { type Card, parseCard } from './testCards';

const createTokens = () => new Map<string, Card>();

const getLanguage = ({ language }: Record<string, unknown>) => (language === 'en' ? 'en' : 'ar');

const messages = {
  forged: { ar: 'توقيع الطلب غير صحيح', en: "The request's signature isn't valid" },
  unreadable: { ar: 'بيانات البطاقة غير صحيحة', en: "The card details aren't valid" },
  over: { ar: 'انتهت هذه العملية', en: 'This payment has ended' },
};

/** Exchanges the card's data for a token, which the payment itself uses. */
function tokenize(world: World, fields: Record<string, string>) {
  const { access_code, merchant_identifier, merchant_reference, language } = fields;
  const requestFields = { access_code, merchant_identifier, merchant_reference, language };
  const decline = (code: string, message: keyof typeof messages) => ({
    ...requestFields,
    response_code: code,
    response_message: encodeURI(messages[message][getLanguage(fields)]),
  });
  if (!hasValidSignature(world, fields)) return decline('00008', 'forged');
  const card = parseCard(fields.card_number ?? '', fields.expiry_date ?? '');
  if (!card || !/^\d{3}$/.test(fields.card_security_code ?? '')) return decline('00016', 'unreadable');
  const token_name = randomBytes(12).toString('hex');
  world.getOrCreate(createTokens).set(token_name, card);
  return { ...requestFields, response_code: '18000', response_message: 'Success', token_name };
}

function payWithToken(world: World, fields: Record<string, unknown>, origin: string) {
  const language = getLanguage(fields);
  const decline = (response_message: string) => ({ status: '13', response_message });
  const card = world.getOrCreate(createTokens).get(String(fields.token_name));
  const user = world.people.get(Number(fields.merchant_extra1));
  if (!hasValidSignature(world, fields) || !card || !user) return decline(messages.forged[language]);
  const context: Context = { world, user, token: undefined, language, origin };
  try {
    const { refusal, page } = chargeCard(context, {
      card,
      amount: Number(fields.amount),
      reference: String(fields.merchant_reference),
      payload: decryptPaymentPayload(world, fields.merchant_extra3, fields.merchant_extra),
      savesCard: /^(save_card@)?true\b/.test(String(fields.merchant_extra2)),
    });
    if (refusal) return decline(refusal);
    return page ? { status: '20', '3ds_url': page } : { status: '14', response_message: 'Success' };
  } catch (error) {
    // Don't charge the card for something that is no longer available.
    if (error instanceof GraphQLError) return decline(error.message);
    throw error;
  }
}

function sendPage(response: ServerResponse, html: string) {
  response.writeHead(200, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' });
  response.end(html);
}

const redirect = (response: ServerResponse, location: string) =>
  response.writeHead(302, { location, 'cache-control': 'no-store' }).end();

/** Serves the simulated card gateway and the banks' confirmation pages. */
export async function servePaymentGateway(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
) {
  if (request.method === 'POST') {
    if (path === '/gateway/payment') {
      return sendJson(
        response,
        payWithToken(world, await readJson(request), `http://${request.headers.host}`),
      );
    }
    const form = new URLSearchParams((await readBody(request)).toString('utf8'));
    const result = JSON.stringify(tokenize(world, Object.fromEntries(form)));
    // The client posts a form, and reads the result from this page's script.
    return sendPage(response, `<!doctype html>\n<script>var result = ${result};</script>`);
  }
  const [, key = '', answer] = /^\/gateway\/challenge\/(\w+)(?:\/(confirm|refuse))?$/.exec(path) ?? [];
  // Result pages are empty: the client reads the payment's result from their URL.
  if (!key) return sendPage(response, '<!doctype html>');
  const fail = (message: string) =>
    redirect(response, `/gateway/failed?status=13&response_message=${encodeURI(message)}`);
  if (answer) {
    try {
      const isPaid = finishPendingPayment(world, key, answer === 'confirm');
      return redirect(response, `/gateway/result?successful=${isPaid}`);
    } catch (error) {
      if (error instanceof GraphQLError) return fail(error.message);
      throw error;
    }
  }
  const page = renderPaymentConfirmationPage(world, key);
  return page ? sendPage(response, page) : fail(messages.over.ar);
}

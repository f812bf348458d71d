import { randomBytes } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { GraphQLError } from 'graphql';
import type { Context } from '../context';
import { readBody, readJson, sendJson } from '../http/answer';
import type { World } from '../world';
import { challengePage } from './challengePage';
import { answerChallenge, charge } from './charge';
import { isGenuine, readPayload } from './merchant';
import { type Card, readCard } from './testCards';

const createTokens = () => new Map<string, Card>();

const languageOf = ({ language }: Record<string, unknown>) => (language === 'en' ? 'en' : 'ar');

const messages = {
  forged: { ar: 'توقيع الطلب غير صحيح', en: "The request's signature isn't valid" },
  unreadable: { ar: 'بيانات البطاقة غير صحيحة', en: "The card details aren't valid" },
  over: { ar: 'انتهت هذه العملية', en: 'This payment has ended' },
};

/** The card's data for a word that stands for them, so that no shop has to know them. */
function tokenize(world: World, fields: Record<string, string>) {
  const { access_code, merchant_identifier, merchant_reference, language } = fields;
  const known = { access_code, merchant_identifier, merchant_reference, language };
  const refuse = (code: string, message: keyof typeof messages) => ({
    ...known,
    response_code: code,
    response_message: encodeURI(messages[message][languageOf(fields)]),
  });
  if (!isGenuine(world, fields)) return refuse('00008', 'forged');
  const card = readCard(fields.card_number ?? '', fields.expiry_date ?? '');
  if (!card || !/^\d{3}$/.test(fields.card_security_code ?? '')) return refuse('00016', 'unreadable');
  const token_name = randomBytes(12).toString('hex');
  world.keep(createTokens).set(token_name, card);
  return { ...known, response_code: '18000', response_message: 'Success', token_name };
}

function pay(world: World, fields: Record<string, unknown>, origin: string) {
  const language = languageOf(fields);
  const refuse = (response_message: string) => ({ status: '13', response_message });
  const card = world.keep(createTokens).get(String(fields.token_name));
  const user = world.people.get(Number(fields.merchant_extra1));
  if (!isGenuine(world, fields) || !card || !user) return refuse(messages.forged[language]);
  const context: Context = { world, user, token: undefined, language, origin };
  try {
    const { refusal, page } = charge(context, {
      card,
      amount: Number(fields.amount),
      reference: String(fields.merchant_reference),
      payload: readPayload(world, fields.merchant_extra3, fields.merchant_extra),
      savesCard: /^(save_card@)?true\b/.test(String(fields.merchant_extra2)),
    });
    if (refusal) return refuse(refusal);
    return page ? { status: '20', '3ds_url': page } : { status: '14', response_message: 'Success' };
  } catch (error) {
    // What cannot be had any more is not charged.
    if (error instanceof GraphQLError) return refuse(error.message);
    throw error;
  }
}

function sendPage(response: ServerResponse, html: string) {
  response.writeHead(200, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' });
  response.end(html);
}

const redirect = (response: ServerResponse, location: string) =>
  response.writeHead(302, { location, 'cache-control': 'no-store' }).end();

/** Plays the card gateway and the pages of the cards' banks. */
export async function serveGateway(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
) {
  if (request.method === 'POST') {
    if (path === '/gateway/payment') {
      return sendJson(response, pay(world, await readJson(request), `http://${request.headers.host}`));
    }
    const form = new URLSearchParams((await readBody(request)).toString('utf8'));
    const answer = JSON.stringify(tokenize(world, Object.fromEntries(form)));
    // A form's answer is a page, which tells its result to the page's script.
    return sendPage(response, `<!doctype html>\n<script>var result = ${answer};</script>`);
  }
  const [, key = '', answer] = /^\/gateway\/challenge\/(\w+)(?:\/(confirm|refuse))?$/.exec(path) ?? [];
  // The last addresses tell the client what has come of the payment.
  if (!key) return sendPage(response, '<!doctype html>');
  const fail = (message: string) =>
    redirect(response, `/gateway/failed?status=13&response_message=${encodeURI(message)}`);
  if (answer) {
    try {
      const isPaid = answerChallenge(world, key, answer === 'confirm');
      return redirect(response, `/gateway/result?successful=${isPaid}`);
    } catch (error) {
      if (error instanceof GraphQLError) return fail(error.message);
      throw error;
    }
  }
  const page = challengePage(world, key);
  return page ? sendPage(response, page) : fail(messages.over.ar);
}

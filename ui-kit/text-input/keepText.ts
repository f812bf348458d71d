import type { KeyboardTypeOptions } from 'react-native';
import { plainNumber, toLatinDigits } from './digits';
import { applyMask, inGroups, type MaskedText, type TextMask, wholeAmount } from './mask';

export interface TextKind {
  mask?: TextMask;
  isCurrency?: boolean;
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
}

/** A field with one of these keyboards holds a number, and hands it on as `plainNumber` reads it. */
const NUMERIC_KEYBOARDS = new Set<KeyboardTypeOptions | undefined>([
  'numeric',
  'number-pad',
  'decimal-pad',
  'phone-pad',
]);

/** More digits than this a number does not hold exactly. Accounts and the like have a keyboard of digits only. */
const LONGEST_NUMBER = 15;
const holdsNumber = ({ isCurrency, keyboardType }: TextKind) =>
  isCurrency || keyboardType === 'numeric' || keyboardType === 'decimal-pad';

// A product of two long numbers is written with an exponent.
const inDigits = (value: string) => (/^[\d.]+e\+\d+$/.test(value) ? String(BigInt(Number(value))) : value);

const slotsOf = (mask: TextMask) => mask.filter((slot) => typeof slot !== 'string');

/** Whether what is kept may be another text than the typed one. */
export const isCleaned = ({ mask, isCurrency, keyboardType }: TextKind) =>
  Boolean(mask || isCurrency || NUMERIC_KEYBOARDS.has(keyboardType));

function clean(text: string, kind: TextKind) {
  if (kind.isCurrency) return wholeAmount(text);
  if (!kind.mask) return isCleaned(kind) ? plainNumber(text) : text;
  const slots = slotsOf(kind.mask);
  return [...toLatinDigits(text)].filter((character) => slots.some((slot) => slot.test(character))).join('');
}

/** Where something has come into the former text, if nothing else has changed. */
function placeOfNew(text: string, former: string) {
  let place = 0;
  while (place < former.length && text[place] === former[place]) place += 1;
  return text.length > former.length && text.endsWith(former.slice(place)) ? place : undefined;
}

// A decimal point typed inside a number would take the digits behind it away.
function isPointInside(text: string, former: string) {
  const place = placeOfNew(text, former) ?? former.length;
  return place < former.length && /^[.٫]$/.test(text.slice(place, place + text.length - former.length));
}

// What comes into a full field gives way, not what stands behind it.
function cutToLength(text: string, former: string, longest = Number.POSITIVE_INFINITY) {
  if (text.length <= longest) return text;
  const place = placeOfNew(text, former);
  if (place === undefined) return text.slice(0, longest);
  const room = Math.max(0, longest - former.length);
  return text.slice(0, place + room) + former.slice(place);
}

function show(plain: string, { mask, isCurrency }: TextKind): MaskedText {
  if (isCurrency) return { plain, masked: inGroups(plain) };
  return mask ? applyMask(plain, mask) : { plain, masked: plain };
}

/** What a field shows of the value that it is given. */
export const showValue = (value: string, kind: TextKind) => show(clean(inDigits(value), kind), kind).masked;

/** What is kept of a text in place of the former one, both as they stand in the field. */
export function keepText(text: string, former: string, kind: TextKind): MaskedText {
  const typed = kind.isCurrency && isPointInside(text, former) ? former : text;
  const most = holdsNumber(kind) ? LONGEST_NUMBER : undefined;
  const longest = kind.maxLength ?? (kind.mask ? slotsOf(kind.mask).length : most);
  return show(cutToLength(clean(typed, kind), clean(former, kind), longest), kind);
}

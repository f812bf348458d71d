import type { KeyboardTypeOptions } from 'react-native';
import { normalizeNumberInput, toLatinDigits } from './digits';
import {
  addThousandsSeparators,
  applyMask,
  extractWholeAmountDigits,
  type MaskedText,
  type TextMask,
} from './mask';

interface TextFormat {
  mask?: TextMask;
  isCurrency?: boolean;
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
}

/** Text typed with these keyboards consists of digits, so `normalizeNumberInput` cleans the text up. */
const NUMERIC_KEYBOARDS = new Set<KeyboardTypeOptions | undefined>([
  'numeric',
  'number-pad',
  'decimal-pad',
  'phone-pad',
]);

/**
 * Maximum length of a typed number, because JavaScript numbers are exact only up to 15 digits. The limit
 * doesn't apply to inputs with the `number-pad` keyboard. They contain text, such as account numbers.
 */
const MAX_NUMBER_DIGITS = 15;
const isNumberFormat = ({ isCurrency, keyboardType }: TextFormat) =>
  isCurrency || keyboardType === 'numeric' || keyboardType === 'decimal-pad';

// Writes very large numbers without an exponent. JavaScript writes them as "1e+21".
const expandExponent = (value: string) =>
  /^[\d.]+e\+\d+$/.test(value) ? String(BigInt(Number(value))) : value;

const getSlots = (mask: TextMask) => mask.filter((slot) => typeof slot !== 'string');

/** Returns whether typed text needs formatting. Otherwise the typed text is used as the value. */
export const needsFormatting = ({ mask, isCurrency, keyboardType }: TextFormat) =>
  Boolean(mask || isCurrency || NUMERIC_KEYBOARDS.has(keyboardType));

function removeFormatting(text: string, format: TextFormat) {
  if (format.isCurrency) return extractWholeAmountDigits(text);
  if (!format.mask) return needsFormatting(format) ? normalizeNumberInput(text) : text;
  const slots = getSlots(format.mask);
  return [...toLatinDigits(text)].filter((character) => slots.some((slot) => slot.test(character))).join('');
}

/** Returns the position at which text was inserted, or undefined if the change isn't a single insertion. */
function findInsertPosition(text: string, previousText: string) {
  let position = 0;
  while (position < previousText.length && text[position] === previousText[position]) position += 1;
  return text.length > previousText.length && text.endsWith(previousText.slice(position))
    ? position
    : undefined;
}

// Returns whether the user has typed a decimal point in the middle of an amount. Reject such a point:
// otherwise all digits after it would be removed, because amounts have no fraction.
function isPointTypedInsideNumber(text: string, previousText: string) {
  const position = findInsertPosition(text, previousText) ?? previousText.length;
  return (
    position < previousText.length &&
    /^[.٫]$/.test(text.slice(position, position + text.length - previousText.length))
  );
}

// Shortens a text that is too long. Removes the end of the inserted part, not the text after the caret.
function limitLength(text: string, previousText: string, maxLength = Number.POSITIVE_INFINITY) {
  if (text.length <= maxLength) return text;
  const position = findInsertPosition(text, previousText);
  if (position === undefined) return text.slice(0, maxLength);
  const availableLength = Math.max(0, maxLength - previousText.length);
  return text.slice(0, position + availableLength) + previousText.slice(position);
}

function applyFormat(plain: string, { mask, isCurrency }: TextFormat): MaskedText {
  if (isCurrency) return { plain, masked: addThousandsSeparators(plain) };
  return mask ? applyMask(plain, mask) : { plain, masked: plain };
}

/** Formats a value for display in the input. */
export const formatValue = (value: string, format: TextFormat) =>
  applyFormat(removeFormatting(expandExponent(value), format), format).masked;

/**
 * Returns the value of a typed text (`plain`) and the text to show in the input (`masked`). `previousText` is
 * the text shown before.
 */
export function formatTypedText(text: string, previousText: string, format: TextFormat): MaskedText {
  const acceptedText =
    format.isCurrency && isPointTypedInsideNumber(text, previousText) ? previousText : text;
  const maxDigits = isNumberFormat(format) ? MAX_NUMBER_DIGITS : undefined;
  const maxLength = format.maxLength ?? (format.mask ? getSlots(format.mask).length : maxDigits);
  return applyFormat(
    limitLength(removeFormatting(acceptedText, format), removeFormatting(previousText, format), maxLength),
    format,
  );
}

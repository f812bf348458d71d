interface TypedNumber {
  /** Text in front of the number. */
  before: string;
  /** What the keyboard has inserted, including the last key. */
  number: string;
  /** Whether `before` only repeats the number, and must be ignored. */
  isRepeated: boolean;
}

const areOneKeyApart = (a: string, b: string) =>
  Math.abs(a.length - b.length) === 1 && (a.startsWith(b) || b.startsWith(a));

/**
 * Finds numbers that a keyboard repeats. Some Android keyboards insert the whole number again with the next key
 * after the app has formatted it: typing "0" after "2,500" results in "2,50025000". `previousText` is the
 * formatted text, and `last` is the result for the last key.
 */
export function findTypedNumber(
  text: string,
  previousText: string,
  last: TypedNumber = { before: '', number: '', isRepeated: false },
): TypedNumber {
  const isLastNumberAfter = (before: string) =>
    text.startsWith(before) && areOneKeyApart(text.slice(before.length), last.number);

  // The user types faster than the app formats.
  if (isLastNumberAfter(last.before)) return { ...last, number: text.slice(last.before.length) };

  const isFormatted = previousText !== last.before + last.number;
  // A 0 counts as empty, because the first digit replaces it.
  const wasEmpty = ['', '0'].includes(last.before);
  // A single digit is usually a new one, for example the second "1" of "11".
  const canBeRepeated = last.isRepeated || (wasEmpty && text.length > previousText.length + 1);
  const before = text.startsWith(previousText) ? previousText : '';
  return {
    before,
    number: text.slice(before.length),
    isRepeated: isFormatted && canBeRepeated && isLastNumberAfter(previousText),
  };
}

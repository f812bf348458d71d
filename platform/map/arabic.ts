// In the browser, the map library draws text letter by letter, from left to right, and doesn't join Arabic
// letters. This file joins them with small tables, because a text-shaping library would be too large for
// a few place names.

// Letters that join the next letter, with the character code of their isolated form. The next three codes are
// the final, initial, and medial forms.
const joiningLetters: Record<string, number> = {
  ئ: 0xfe89,
  ب: 0xfe8f,
  ت: 0xfe95,
  ث: 0xfe99,
  ج: 0xfe9d,
  ح: 0xfea1,
  خ: 0xfea5,
  س: 0xfeb1,
  ش: 0xfeb5,
  ص: 0xfeb9,
  ض: 0xfebd,
  ط: 0xfec1,
  ظ: 0xfec5,
  ع: 0xfec9,
  غ: 0xfecd,
  ف: 0xfed1,
  ق: 0xfed5,
  ك: 0xfed9,
  ل: 0xfedd,
  م: 0xfee1,
  ن: 0xfee5,
  ه: 0xfee9,
  ي: 0xfef1,
};
// Letters that never join the next letter. Each number is the character code of the letter's isolated form.
// The next higher code is the final form, which joins the previous letter.
const nonJoiningLetters: Record<string, number> = {
  آ: 0xfe81,
  أ: 0xfe83,
  ؤ: 0xfe85,
  إ: 0xfe87,
  ا: 0xfe8d,
  ة: 0xfe93,
  د: 0xfea9,
  ذ: 0xfeab,
  ر: 0xfead,
  ز: 0xfeaf,
  و: 0xfeed,
  ى: 0xfeef,
};
const lamAlef: Record<string, number> = { آ: 0xfef5, أ: 0xfef7, إ: 0xfef9, ا: 0xfefb };
const marks = /[\u064b-\u065f\u0670\u0640]/g;
const brackets: Record<string, string> = { '(': ')', ')': '(' };

function shapeLetters(text: string) {
  const letters = [...text];
  const shaped: string[] = [];
  let joinsPrevious = false;
  for (let index = 0; index < letters.length; index += 1) {
    const letter = letters[index] ?? '';
    const next = letters[index + 1] ?? '';
    const alef = letter === 'ل' ? lamAlef[next] : undefined;
    const joiningForm = joiningLetters[letter];
    const form = alef ?? joiningForm ?? nonJoiningLetters[letter];
    if (form === undefined) {
      shaped.push(letter);
      joinsPrevious = false;
      continue;
    }
    const joinsNext =
      !alef && joiningForm !== undefined && (next in joiningLetters || next in nonJoiningLetters);
    shaped.push(String.fromCharCode(form + (joinsPrevious ? 1 : 0) + (joinsNext ? 2 : 0)));
    joinsPrevious = joinsNext;
    index += alef ? 1 : 0;
  }
  return shaped;
}

/** Joins Arabic letters and returns them in left-to-right order for the map. Returns other text unchanged. */
export function shapeAndReverseArabicText(text: string) {
  if (!/[\u0600-\u06ff]/.test(text)) return text;
  const reversed = shapeLetters(text.replace(marks, ''))
    .reverse()
    .map((letter) => brackets[letter] ?? letter)
    .join('');
  return reversed.replace(/[0-9\u0660-\u0669A-Za-z.,-]*[0-9\u0660-\u0669A-Za-z]/g, (run) =>
    [...run].reverse().join(''),
  );
}

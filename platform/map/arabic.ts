// The browser's map library draws letter by letter from left to right. These tables give each
// Arabic letter the form that it takes between its neighbours, so that no shaping library has to
// be loaded for a few names.

// First code of each letter's forms: isolated, final and, where the letter joins the next one,
// initial, medial.
const joining: Record<string, number> = {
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
const ending: Record<string, number> = {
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
    const joiningForm = joining[letter];
    const form = alef ?? joiningForm ?? ending[letter];
    if (form === undefined) {
      shaped.push(letter);
      joinsPrevious = false;
      continue;
    }
    const joinsNext = !alef && joiningForm !== undefined && (next in joining || next in ending);
    shaped.push(String.fromCharCode(form + (joinsPrevious ? 1 : 0) + (joinsNext ? 2 : 0)));
    joinsPrevious = joinsNext;
    index += alef ? 1 : 0;
  }
  return shaped;
}

/** The text as its letters stand on the map from left to right. Text without Arabic stays as it is. */
export function shapeArabic(text: string) {
  if (!/[\u0600-\u06ff]/.test(text)) return text;
  const turned = shapeLetters(text.replace(marks, ''))
    .reverse()
    .map((letter) => brackets[letter] ?? letter)
    .join('');
  return turned.replace(/[0-9\u0660-\u0669A-Za-z.,-]*[0-9\u0660-\u0669A-Za-z]/g, (run) =>
    [...run].reverse().join(''),
  );
}

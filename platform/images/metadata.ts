type Bytes = Uint8Array<ArrayBuffer>;

/** The camera's notes stand among the first segments, and no segment is longer than 64 KB. */
export const HEAD_LENGTH = 256 * 1024;

const START = 0xffd8;
const NOTES = 0xffe1;
const PICTURE = 0xffda;
const ORIENTATION = 0x0112;
const UPRIGHT = 1;

const viewOf = ({ buffer, byteOffset, byteLength }: Bytes) => new DataView(buffer, byteOffset, byteLength);

function findNotes(jpeg: Bytes) {
  const view = viewOf(jpeg);
  if (view.getUint16(0) !== START) return undefined;
  let at = 2;
  while (view.getUint16(at) !== PICTURE) {
    const end = at + 2 + view.getUint16(at + 2);
    const isExif = String.fromCharCode(...jpeg.slice(at + 4, at + 8)) === 'Exif';
    if (view.getUint16(at) === NOTES && isExif) return jpeg.slice(at, end);
    at = end;
  }
  return undefined;
}

// Whoever resizes a picture has turned it already.
function setUpright(notes: Bytes) {
  const view = viewOf(notes);
  const tables = 10;
  const isLittle = view.getUint16(tables) === 0x4949;
  const first = tables + view.getUint32(tables + 4, isLittle);
  for (let row = 0; row < view.getUint16(first, isLittle); row += 1) {
    const entry = first + 2 + row * 12;
    if (view.getUint16(entry, isLittle) === ORIENTATION) view.setUint16(entry + 8, UPRIGHT, isLittle);
  }
  return notes;
}

/** The JPEG with what the original's camera noted: when, where and with what it was taken. */
export function withMetadata(jpeg: Bytes, originalHead: Bytes): Bytes {
  try {
    const notes = findNotes(originalHead);
    if (!notes) return jpeg;
    setUpright(notes);
    const whole = new Uint8Array(jpeg.length + notes.length);
    whole.set(jpeg.subarray(0, 2));
    whole.set(notes, 2);
    whole.set(jpeg.subarray(2), 2 + notes.length);
    return whole;
  } catch {
    // Damaged notes are left behind.
    return jpeg;
  }
}

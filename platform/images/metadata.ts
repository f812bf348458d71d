type Bytes = Uint8Array<ArrayBuffer>;

/** Number of bytes to search for EXIF data, which is in one of the first segments of a JPEG. */
export const EXIF_SEARCH_LENGTH = 256 * 1024;

const JPEG_START = 0xffd8;
const APP1_SEGMENT = 0xffe1;
const START_OF_SCAN = 0xffda;
const ORIENTATION = 0x0112;
const UPRIGHT = 1;

const toDataView = ({ buffer, byteOffset, byteLength }: Bytes) =>
  new DataView(buffer, byteOffset, byteLength);

function findExifSegment(jpeg: Bytes) {
  const view = toDataView(jpeg);
  if (view.getUint16(0) !== JPEG_START) return undefined;
  let offset = 2;
  while (view.getUint16(offset) !== START_OF_SCAN) {
    const end = offset + 2 + view.getUint16(offset + 2);
    const isExif = String.fromCharCode(...jpeg.slice(offset + 4, offset + 8)) === 'Exif';
    if (view.getUint16(offset) === APP1_SEGMENT && isExif) return jpeg.slice(offset, end);
    offset = end;
  }
  return undefined;
}

// Marks the image as upright in its EXIF data, because resizing has already rotated the pixels.
function resetOrientation(exif: Bytes) {
  const view = toDataView(exif);
  const tiffStart = 10;
  const isLittleEndian = view.getUint16(tiffStart) === 0x4949;
  const directory = tiffStart + view.getUint32(tiffStart + 4, isLittleEndian);
  for (let index = 0; index < view.getUint16(directory, isLittleEndian); index += 1) {
    const entry = directory + 2 + index * 12;
    if (view.getUint16(entry, isLittleEndian) === ORIENTATION)
      view.setUint16(entry + 8, UPRIGHT, isLittleEndian);
  }
  return exif;
}

/** Returns the JPEG with the EXIF data of the original: when, where, and with which camera it was taken. */
export function withOriginalExif(jpeg: Bytes, originalHead: Bytes): Bytes {
  try {
    const exif = findExifSegment(originalHead);
    if (!exif) return jpeg;
    resetOrientation(exif);
    const result = new Uint8Array(jpeg.length + exif.length);
    result.set(jpeg.subarray(0, 2));
    result.set(exif, 2);
    result.set(jpeg.subarray(2), 2 + exif.length);
    return result;
  } catch {
    // If the original's EXIF data is damaged, return the JPEG without it.
    return jpeg;
  }
}

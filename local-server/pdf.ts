/**
 * Writes small PDF files without a library. The two exported functions list the objects of a file,
 * and buildPdf numbers them from 1, joins them and appends the table of their positions.
 * References such as 2 0 R follow from the place in the list, so inserting an object means
 * renumbering the later ones. Latin-1 uses one byte per character, which lets string lengths serve
 * as byte counts.
 */
const encodeLatin1 = (text: string) => Buffer.from(text, 'latin1');

/** Builds a PDF file from its numbered objects. The first object must be the catalog. */
function buildPdf(objects: (string | Buffer)[]) {
  const header = encodeLatin1('%PDF-1.4\n');
  const parts: Buffer[] = [header];
  let { length } = header;
  const add = (part: Buffer) => {
    parts.push(part);
    length += part.length;
  };
  // The offset is read before the object is added, because the table must point to its first byte.
  // The first object starts at 9, the length of the header. Entries must be exactly 20 bytes long,
  // including the space before the line break.
  const offsets = objects.map((object, index) => {
    const offset = length;
    add(encodeLatin1(`${index + 1} 0 obj`));
    add(typeof object === 'string' ? encodeLatin1(object) : object);
    add(encodeLatin1('endobj\n'));
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const count = objects.length + 1;
  const start = length;
  const end = `xref\n0 ${count}\n0000000000 65535 f \n${offsets.join('')}trailer<</Size ${count}/Root 1 0 R>>\nstartxref\n${start}\n%%EOF`;
  return { type: 'application/pdf', bytes: Buffer.concat([...parts, encodeLatin1(end)]) };
}

const A4 = [595, 842];

/** Creates a one-page PDF that shows only its file name. */
export function createTitlePdf(fileName: string) {
  // Parentheses and backslashes have a meaning inside a PDF string, so they are removed along with
  // the folder and anything outside printable ASCII.
  const title = fileName.replace(/^.*\//, '').replace(/[^\x20-\x7e]|[()\\]/g, '');
  const text = `BT /F1 26 Tf 60 740 Td (${title}) Tj ET`;
  return buildPdf([
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${A4.join(' ')}]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>`,
    `<</Length ${text.length}>>stream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ]);
}

/** Creates a PDF with one JPEG per page. All pictures must have the given size in pixels. */
export function createPdfFromPictures(pictures: Buffer[], width: number, height: number) {
  // Each picture takes three objects, page, content and image, after the catalog and the page
  // list, so the pages are objects 3, 6, 9 and so on.
  const pages = pictures.map((_, index) => 3 + index * 3);
  return buildPdf([
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Kids[${pages.map((page) => `${page} 0 R`).join(' ')}]/Count ${pages.length}>>`,
    ...pictures.flatMap((bytes, index) => {
      const page = pages[index] ?? 0;
      const content = `${A4[0]} 0 0 ${A4[1]} 0 0 cm /P Do`;
      const picture = `<</Type/XObject/Subtype/Image/Width ${width}/Height ${height}/ColorSpace/DeviceRGB/BitsPerComponent 8/Filter/DCTDecode/Length ${bytes.length}>>stream\n`;
      return [
        `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${A4.join(' ')}]/Contents ${page + 1} 0 R/Resources<</XObject<</P ${page + 2} 0 R>>>>>>`,
        `<</Length ${content.length}>>stream\n${content}\nendstream`,
        Buffer.concat([encodeLatin1(picture), bytes, encodeLatin1('\nendstream')]),
      ];
    }),
  ]);
}

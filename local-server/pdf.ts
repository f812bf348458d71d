const latin = (text: string) => Buffer.from(text, 'latin1');

/** Writes numbered objects, the first of them the document's catalogue. */
function write(objects: (string | Buffer)[]) {
  const header = latin('%PDF-1.4\n');
  const parts: Buffer[] = [header];
  let { length } = header;
  const add = (part: Buffer) => {
    parts.push(part);
    length += part.length;
  };
  const offsets = objects.map((object, index) => {
    const offset = length;
    add(latin(`${index + 1} 0 obj`));
    add(typeof object === 'string' ? latin(object) : object);
    add(latin('endobj\n'));
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const count = objects.length + 1;
  const start = length;
  const end = `xref\n0 ${count}\n0000000000 65535 f \n${offsets.join('')}trailer<</Size ${count}/Root 1 0 R>>\nstartxref\n${start}\n%%EOF`;
  return { type: 'application/pdf', bytes: Buffer.concat([...parts, latin(end)]) };
}

const A4 = [595, 842];

/** A one-page document that names itself. */
export function createPdf(name: string) {
  const title = name.replace(/^.*\//, '').replace(/[^\x20-\x7e]|[()\\]/g, '');
  const text = `BT /F1 26 Tf 60 740 Td (${title}) Tj ET`;
  return write([
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${A4.join(' ')}]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>`,
    `<</Length ${text.length}>>stream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ]);
}

/** One JPEG picture a page, all of one size in pixels. */
export function bindPages(pictures: Buffer[], width: number, height: number) {
  const pages = pictures.map((_, index) => 3 + index * 3);
  return write([
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Kids[${pages.map((page) => `${page} 0 R`).join(' ')}]/Count ${pages.length}>>`,
    ...pictures.flatMap((bytes, index) => {
      const page = pages[index] ?? 0;
      const content = `${A4[0]} 0 0 ${A4[1]} 0 0 cm /P Do`;
      const picture = `<</Type/XObject/Subtype/Image/Width ${width}/Height ${height}/ColorSpace/DeviceRGB/BitsPerComponent 8/Filter/DCTDecode/Length ${bytes.length}>>stream\n`;
      return [
        `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${A4.join(' ')}]/Contents ${page + 1} 0 R/Resources<</XObject<</P ${page + 2} 0 R>>>>>>`,
        `<</Length ${content.length}>>stream\n${content}\nendstream`,
        Buffer.concat([latin(picture), bytes, latin('\nendstream')]),
      ];
    }),
  ]);
}

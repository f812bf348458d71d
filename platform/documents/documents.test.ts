import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import { pickDocument } from '.';

jest.mock('expo-document-picker');

test.each([
  ['Deed.PDF', '1.PDF', '1.PDF'],
  ['Deed', '2.', '2..pdf'],
  ['Deed v1.2', '3.2', '3.2.pdf'],
])('gives the copy of the PDF "%s" a path with a PDF extension', async (name, copied, path) => {
  const copy = new File(Paths.cache, copied);
  copy.write(name);
  const asset = { uri: copy.uri, name, mimeType: 'application/pdf', lastModified: 0 };
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets: [asset] });

  const picked = await pickDocument('application/pdf');
  expect(picked).toEqual({ path: new File(Paths.cache, path).uri, name, mime: 'application/pdf' });
  expect(await new File(picked?.path ?? '').text()).toBe(name);
});

import sharp from 'sharp';
import { withOriginalExif } from './metadata';

const createPicture = (width: number) =>
  sharp({ create: { width, height: 10, channels: 3, background: 'green' } }).jpeg();
const toBytes = (buffer: Buffer) => new Uint8Array(buffer);

test('copies the EXIF data to a resized image, and marks the image as upright', async () => {
  const original = await createPicture(20)
    .withExif({ IFD0: { Make: 'Acme' }, IFD3: { GPSLatitudeRef: 'N' } })
    .withMetadata({ orientation: 6 })
    .toBuffer();
  expect((await sharp(original).metadata()).orientation).toBe(6);

  const resized = toBytes(await createPicture(10).toBuffer());
  const metadata = await sharp(withOriginalExif(resized, toBytes(original))).metadata();
  expect(metadata).toMatchObject({ width: 10, orientation: 1 });
  expect(metadata.exif?.toString('latin1')).toContain('Acme');
});

test.each([
  ['has no EXIF data', () => createPicture(20).toBuffer()],
  ['is not a JPEG', () => createPicture(20).png().toBuffer()],
  [
    'ends within its EXIF data',
    async () =>
      (
        await createPicture(20)
          .withExif({ IFD0: { Make: 'Acme' } })
          .toBuffer()
      ).subarray(0, 30),
  ],
])('leaves the resized image unchanged if the original %s', async (_, original) => {
  const resized = toBytes(await createPicture(10).toBuffer());
  expect(withOriginalExif(resized, toBytes(await original()))).toEqual(resized);
});

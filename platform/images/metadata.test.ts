import sharp from 'sharp';
import { withMetadata } from './metadata';

const picture = (width: number) =>
  sharp({ create: { width, height: 10, channels: 3, background: 'green' } }).jpeg();
const bytesOf = (buffer: Buffer) => new Uint8Array(buffer);

test('a resized picture keeps the notes of the camera and stands upright', async () => {
  const original = await picture(20)
    .withExif({ IFD0: { Make: 'Acme' }, IFD3: { GPSLatitudeRef: 'N' } })
    .withMetadata({ orientation: 6 })
    .toBuffer();
  expect((await sharp(original).metadata()).orientation).toBe(6);

  const resized = bytesOf(await picture(10).toBuffer());
  const kept = await sharp(withMetadata(resized, bytesOf(original))).metadata();
  expect(kept).toMatchObject({ width: 10, orientation: 1 });
  expect(kept.exif?.toString('latin1')).toContain('Acme');
});

test.each([
  ['has no notes', () => picture(20).toBuffer()],
  ['is no JPEG', () => picture(20).png().toBuffer()],
  [
    'ends within its notes',
    async () =>
      (
        await picture(20)
          .withExif({ IFD0: { Make: 'Acme' } })
          .toBuffer()
      ).subarray(0, 30),
  ],
])('a picture whose original %s stays as it is', async (_, original) => {
  const resized = bytesOf(await picture(10).toBuffer());
  expect(withMetadata(resized, bytesOf(await original()))).toEqual(resized);
});

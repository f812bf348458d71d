import { shrinkToFit } from './size';

const box = { width: 1600, height: 1600 };

test.each([
  [{ width: 4000, height: 3000 }, 'cover', { width: 2133, height: 1600 }],
  [{ width: 4000, height: 3000 }, 'contain', { width: 1600, height: 1200 }],
  [{ width: 3000, height: 1200 }, 'cover', { width: 3000, height: 1200 }],
  [{ width: 800, height: 600 }, 'contain', { width: 800, height: 600 }],
] as const)('resizes %j with "%s" to %j', (image, fit, size) => {
  expect(shrinkToFit(image, box, fit)).toEqual(size);
});

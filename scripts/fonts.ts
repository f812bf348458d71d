// Generates the browser's font files from the full fonts that the Android app uses. The results are kept in
// the repository. Run this script again only when the font package or `fontRanges` change:
//   npm install --no-save subset-font@2.9.0
//   npx tsx scripts/fonts.ts
import { readFileSync, writeFileSync } from 'node:fs';
import { fontRanges } from '../ui-kit/root/fontRanges';

interface Options {
  targetFormat: 'woff2';
  noHinting: boolean;
  keepFeatures: string[];
}

const subsetFont: (font: Buffer, text: string, options: Options) => Promise<Buffer> = require('subset-font');

const WEIGHTS = ['300Light', '400Regular', '500Medium', '600SemiBold', '700Bold'];

// OpenType features that join letters and place their marks. The client uses no other features.
const features = ['calt', 'ccmp', 'fina', 'init', 'kern', 'liga', 'locl', 'mark', 'medi', 'mkmk', 'rlig'];

const getCharacters = (ranges: string) =>
  ranges
    .split(', ')
    .flatMap((range) => {
      const [first = 0, last = first] = range
        .slice('U+'.length)
        .split('-')
        .map((code) => Number.parseInt(code, 16));
      return Array.from({ length: last - first + 1 }, (_, index) => String.fromCodePoint(first + index));
    })
    .join('');

async function main() {
  for (const weight of WEIGHTS) {
    const source = `@expo-google-fonts/ibm-plex-sans-arabic/${weight}/IBMPlexSansArabic_${weight}.ttf`;
    const fullFont = readFileSync(require.resolve(source));
    for (const [name, ranges] of Object.entries(fontRanges)) {
      const part = await subsetFont(fullFont, getCharacters(ranges), {
        targetFormat: 'woff2',
        // Hinting has no visible effect on high-resolution screens.
        noHinting: true,
        keepFeatures: features,
      });
      const file = `PlexSansArabic-${weight.replace(/\d+/, '')}-${name}.woff2`;
      writeFileSync(`public/fonts/${file}`, part);
      console.log(`${file}: ${Math.round(part.length / 1000)} KB`);
    }
  }
}

main();

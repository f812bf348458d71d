// Makes the browser's font files from the whole ones that the Android app has. They are kept in the repository;
// run it again only when the font's package or the ranges change:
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

// How letters join and where their marks stand. The font's other shapes of the same letters are never asked for.
const features = ['calt', 'ccmp', 'fina', 'init', 'kern', 'liga', 'locl', 'mark', 'medi', 'mkmk', 'rlig'];

const charactersOf = (ranges: string) =>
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
    const whole = readFileSync(require.resolve(source));
    for (const [name, ranges] of Object.entries(fontRanges)) {
      const part = await subsetFont(whole, charactersOf(ranges), {
        targetFormat: 'woff2',
        // Phones' screens are too fine for it.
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

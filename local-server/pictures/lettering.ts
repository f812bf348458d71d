import sharp from 'sharp';

const fonts = {
  regular: ['IBM Plex Sans Arabic', '400Regular/IBMPlexSansArabic_400Regular.ttf'],
  bold: ['IBM Plex Sans Arabic SemiBold', '600SemiBold/IBMPlexSansArabic_600SemiBold.ttf'],
} as const;

export interface Label {
  text: string;
  /** Its middle; with `align` its start or end, as the drawing is seen. */
  x: number;
  y: number;
  size: number;
  color?: string;
  weight?: keyof typeof fonts;
  align?: 'left' | 'right';
  /** Lines are broken there. */
  width?: number;
}

async function write({ text, x, y, size, color = '#2b3138', weight = 'regular', align, width }: Label) {
  const [family, file] = fonts[weight];
  const { data, info } = await sharp({
    text: {
      text: `<span foreground="${color}">${text.replace(/&/g, '&amp;').replace(/</g, '&lt;')}</span>`,
      font: `${family} ${size}`,
      fontfile: require.resolve(`@expo-google-fonts/ibm-plex-sans-arabic/${file}`),
      rgba: true,
      dpi: 72,
      ...(width && { width, spacing: size * 0.5 }),
    },
  })
    .png()
    .toBuffer({ resolveWithObject: true });
  const left = align === 'left' ? x : align === 'right' ? x - info.width : x - info.width / 2;
  const top = Math.round(width ? y : y - info.height / 2);
  return { input: data, left: Math.round(left), top, bottom: top + info.height };
}

/** Where what comes below it may begin. */
export const bottomOf = async (label: Label) => (await write(label)).bottom;

/**
 * A drawing with its texts. SVG would take them from whatever fonts this machine has, and few have
 * Arabic ones.
 */
export async function letter(svg: string, labels: Label[]): Promise<Buffer> {
  const texts = await Promise.all(labels.map(write));
  return sharp(Buffer.from(svg)).composite(texts).png().toBuffer();
}

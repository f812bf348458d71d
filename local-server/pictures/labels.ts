import sharp from 'sharp';

const fonts = {
  regular: ['IBM Plex Sans Arabic', '400Regular/IBMPlexSansArabic_400Regular.ttf'],
  bold: ['IBM Plex Sans Arabic SemiBold', '600SemiBold/IBMPlexSansArabic_600SemiBold.ttf'],
} as const;

export interface Label {
  text: string;
  /** Center of the text, or its left or right edge if `align` is set. */
  x: number;
  y: number;
  size: number;
  color?: string;
  weight?: keyof typeof fonts;
  align?: 'left' | 'right';
  /** Maximum line width. Longer text wraps. */
  width?: number;
}

async function renderLabel({ text, x, y, size, color = '#2b3138', weight = 'regular', align, width }: Label) {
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

/** Returns the y position of a label's lower edge. */
export const measureLabelBottom = async (label: Label) => (await renderLabel(label)).bottom;

/**
 * Renders an SVG with text labels as PNG. The labels are rendered separately with our own font: SVG text
 * would use the fonts of this machine, which may lack Arabic.
 */
export async function renderSvgWithLabels(svg: string, labels: Label[]): Promise<Buffer> {
  const texts = await Promise.all(labels.map(renderLabel));
  return sharp(Buffer.from(svg)).composite(texts).png().toBuffer();
}

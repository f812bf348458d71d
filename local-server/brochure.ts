/*
 * Draws the pages of a project's brochure as JPEG pictures and binds them into a PDF. Each page is
 * built from an SVG with its background, shapes and text, onto which the pictures are laid. The
 * file name selects the project, whose three pages are drawn once and kept, while the PDF is put
 * together anew for each call. Positions are pixels on a page of fixed size.
 */
import sharp from 'sharp';
import { findCity } from './market/places';
import { findProject, type StoredProject } from './market/projects';
import { createPdfFromPictures } from './pdf';
import { getPicture } from './pictures';
import { type Label, renderSvgWithLabels } from './pictures/labels';
import { rect } from './pictures/shapes';

/** Page size of the generated PDFs, in pixels. */
export const PAGE_WIDTH = 1240;
export const PAGE_HEIGHT = 1754;
/**
 * Left and right edge of the text. Arabic text is aligned to the right one, at 1240 - 90 = 1150.
 */
export const MARGIN = 90;

/**
 * Without left and width, a picture spans the whole page.
 */
interface PlacedPicture {
  name: string;
  top: number;
  height: number;
  left?: number;
  width?: number;
}

/** Renders one PDF page as a JPEG: background, shapes, pictures and text. */
export async function renderPdfPage(
  background: string,
  pictures: PlacedPicture[],
  labels: Label[],
  shapes = '',
) {
  // The shapes are SVG markup and come after the background rectangle, which would otherwise cover
  // them.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${PAGE_WIDTH}" height="${PAGE_HEIGHT}">${rect(0, 0, PAGE_WIDTH, PAGE_HEIGHT, background)}${shapes}</svg>`;
  // Emblems are fitted whole and padded with transparency, other pictures fill their box and are
  // cropped. PNG keeps the transparent padding until the picture is laid on the page. The results
  // stay in the order of the list, so a later picture covers an earlier one.
  const composites = await Promise.all(
    pictures.map(async ({ name, top, height, left = 0, width = PAGE_WIDTH }) => ({
      input: await sharp((await getPicture(name, 'original'))?.bytes)
        .resize({ width, height, fit: name.startsWith('emblem') ? 'contain' : 'cover', background: '#0000' })
        .png()
        .toBuffer(),
      top,
      left,
    })),
  );
  // The text is drawn before the pictures are laid on, so a picture hides any label beneath it:
  // keep their areas apart. JPEG has no transparency, hence the flattening.
  return sharp(await renderSvgWithLabels(drawing, labels))
    .composite(composites)
    .flatten({ background })
    .jpeg({ quality: 82 })
    .toBuffer();
}

/**
 * A missing value is shown as 0, and 1234.5 as "1,235".
 */
const formatNumber = (value?: number | null) => Math.round(value ?? 0).toLocaleString('en');

/**
 * The three pages are drawn at the same time, but Promise.all returns them in the order written
 * here, which is the page order of the PDF.
 */
function createBrochurePages(project: StoredProject) {
  const { title, title_en, description, place, cityId, developer, homes, meta_data, imgs, icon } = project;
  const background = project.marker_color ?? '#1d3f5c';
  const right = PAGE_WIDTH - MARGIN;
  const figures = [
    ['الوحدات', String(homes.length)],
    ['المساحات', `${formatNumber(project.area_min)} – ${formatNumber(project.area_max)} م²`],
    ['الأسعار', `${formatNumber(project.price_from)} – ${formatNumber(project.price_to)} ريال`],
  ];
  // Homes can share a plan, so repeated names are removed. The page has room for two: they start
  // at 220 and 960, and a third would start at 1700 and run past the bottom at 1754.
  const plans = [...new Set(homes.flatMap((home) => home.plans))].slice(0, 2);
  const heading = (text: string, y: number): Label => ({
    text,
    x: right,
    y,
    size: 52,
    weight: 'bold',
    align: 'right',
  });
  return Promise.all([
    renderPdfPage(
      background,
      [
        { name: imgs[0] ?? '', top: 0, height: 1000 },
        { name: icon ?? '', top: 1080, height: 170, left: right - 170, width: 170 },
      ],
      [
        { text: title, x: right, y: 1350, size: 96, weight: 'bold', color: '#ffffff', align: 'right' },
        { text: title_en, x: right, y: 1450, size: 50, color: '#ffffff', align: 'right' },
        {
          text: `حي ${place.ar}، ${findCity(cityId)?.ar}`,
          x: right,
          y: 1530,
          size: 40,
          color: '#ffffff',
          align: 'right',
        },
        { text: developer.name, x: MARGIN, y: 1660, size: 38, color: '#ffffff', align: 'left' },
      ],
    ),
    renderPdfPage(
      '#ffffff',
      [{ name: imgs[1] ?? '', top: 1130, height: PAGE_HEIGHT - 1130 }],
      [
        heading('عن المشروع', 120),
        {
          text: description ?? '',
          x: right,
          y: 190,
          size: 34,
          align: 'right',
          width: PAGE_WIDTH - 2 * MARGIN,
        },
        ...figures.flatMap(([name = '', value = ''], index): Label[] => [
          { text: name, x: right, y: 600 + index * 76, size: 34, color: '#6d7480', align: 'right' },
          { text: value, x: MARGIN, y: 600 + index * 76, size: 38, weight: 'bold', align: 'left' },
        ]),
        heading('المميزات', 880),
        {
          text: (meta_data?.features ?? []).map(({ meta_key_name }) => meta_key_name.ar).join('، '),
          x: right,
          y: 940,
          size: 34,
          align: 'right',
          width: PAGE_WIDTH - 2 * MARGIN,
        },
      ],
      [0, 1, 2]
        .map((index) => rect(MARGIN, 638 + index * 76, PAGE_WIDTH - 2 * MARGIN, 2, '#e3e6ea'))
        .join(''),
    ),
    renderPdfPage(
      '#ffffff',
      plans.map((name, index) => ({
        name,
        top: 220 + index * 740,
        height: 648,
        left: MARGIN,
        width: PAGE_WIDTH - 2 * MARGIN,
      })),
      [heading(plans.length ? 'نماذج الوحدات' : title, 120)],
    ),
  ]);
}

/**
 * Holds promises rather than finished pages, so that requests arriving during the drawing share
 * it.
 */
const pagesByProject = new Map<number, ReturnType<typeof createBrochurePages>>();

/** Creates a project's brochure as a PDF: cover, key figures and floor plans. */
export async function createProjectBrochure(fileName: string) {
  // "brochure-12.pdf" gives 12. Any other form of name becomes NaN instead of an id.
  const project = findProject(Number(/^brochure-(\d+)\.pdf$/.exec(fileName)?.[1]));
  if (!project) return undefined;
  const pages = pagesByProject.get(project.id) ?? createBrochurePages(project);
  // Stored before the await below. Afterwards would be too late for a second request that comes in
  // meanwhile.
  pagesByProject.set(project.id, pages);
  return createPdfFromPictures(await pages, PAGE_WIDTH, PAGE_HEIGHT);
}

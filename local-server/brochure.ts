import sharp from 'sharp';
import { findCity } from './market/places';
import { findProject, type StoredProject } from './market/projects';
import { bindPages } from './pdf';
import { getPicture } from './pictures';
import { type Label, letter } from './pictures/lettering';
import { box } from './pictures/shapes';

/** The size of a page, in pixels. */
export const WIDTH = 1240;
export const HEIGHT = 1754;
export const EDGE = 90;

interface Placed {
  name: string;
  top: number;
  height: number;
  left?: number;
  width?: number;
}

/** One picture: the drawing with its texts, and pictures placed on it. */
export async function page(ground: string, pictures: Placed[], labels: Label[], shapes = '') {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">${box(0, 0, WIDTH, HEIGHT, ground)}${shapes}</svg>`;
  const placed = await Promise.all(
    pictures.map(async ({ name, top, height, left = 0, width = WIDTH }) => ({
      input: await sharp((await getPicture(name, 'original'))?.bytes)
        .resize({ width, height, fit: name.startsWith('emblem') ? 'contain' : 'cover', background: '#0000' })
        .png()
        .toBuffer(),
      top,
      left,
    })),
  );
  return sharp(await letter(drawing, labels))
    .composite(placed)
    .flatten({ background: ground })
    .jpeg({ quality: 82 })
    .toBuffer();
}

const grouped = (value?: number | null) => Math.round(value ?? 0).toLocaleString('en');

function create(project: StoredProject) {
  const { title, title_en, description, place, cityId, developer, homes, meta_data, imgs, icon } = project;
  const ground = project.marker_color ?? '#1d3f5c';
  const right = WIDTH - EDGE;
  const figures = [
    ['الوحدات', String(homes.length)],
    ['المساحات', `${grouped(project.area_min)} – ${grouped(project.area_max)} م²`],
    ['الأسعار', `${grouped(project.price_from)} – ${grouped(project.price_to)} ريال`],
  ];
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
    page(
      ground,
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
        { text: developer.name, x: EDGE, y: 1660, size: 38, color: '#ffffff', align: 'left' },
      ],
    ),
    page(
      '#ffffff',
      [{ name: imgs[1] ?? '', top: 1130, height: HEIGHT - 1130 }],
      [
        heading('عن المشروع', 120),
        { text: description ?? '', x: right, y: 190, size: 34, align: 'right', width: WIDTH - 2 * EDGE },
        ...figures.flatMap(([name = '', value = ''], index): Label[] => [
          { text: name, x: right, y: 600 + index * 76, size: 34, color: '#6d7480', align: 'right' },
          { text: value, x: EDGE, y: 600 + index * 76, size: 38, weight: 'bold', align: 'left' },
        ]),
        heading('المميزات', 880),
        {
          text: (meta_data?.features ?? []).map(({ meta_key_name }) => meta_key_name.ar).join('، '),
          x: right,
          y: 940,
          size: 34,
          align: 'right',
          width: WIDTH - 2 * EDGE,
        },
      ],
      [0, 1, 2].map((index) => box(EDGE, 638 + index * 76, WIDTH - 2 * EDGE, 2, '#e3e6ea')).join(''),
    ),
    page(
      '#ffffff',
      plans.map((name, index) => ({
        name,
        top: 220 + index * 740,
        height: 648,
        left: EDGE,
        width: WIDTH - 2 * EDGE,
      })),
      [heading(plans.length ? 'نماذج الوحدات' : title, 120)],
    ),
  ]);
}

const known = new Map<number, ReturnType<typeof create>>();

/** The document that a project's page opens: cover, figures, plans. */
export async function brochureOf(name: string) {
  const project = findProject(Number(/^brochure-(\d+)\.pdf$/.exec(name)?.[1]));
  if (!project) return undefined;
  const pages = known.get(project.id) ?? create(project);
  known.set(project.id, pages);
  return bindPages(await pages, WIDTH, HEIGHT);
}

import type { ElasticListing } from '@/app/domain';

export interface DisplayEntry {
  key: string;
  listing?: ElasticListing;
}

export const FEATURED_STRIP = 'featured';
export const PROJECTS_STRIP = 'projects';
const ROWS_BEFORE_PROJECTS = 5;

interface Strips {
  hasFeatured?: boolean;
  hasProjects?: boolean;
}

/** A single promoted listing is a row like the others; several get a strip. */
export const ordinaryRows = (list: ElasticListing[], sovTotal: number) =>
  sovTotal > 1 ? list.slice(sovTotal) : list;

/** A featured listing may come a second time among the others. Its two rows need keys of their own. */
export function toDisplayEntries(
  rows: ElasticListing[],
  { hasFeatured, hasProjects }: Strips = {},
): DisplayEntry[] {
  const seen = new Map<number, number>();
  const entries = rows.map((listing): DisplayEntry => {
    const times = seen.get(listing.id) ?? 0;
    seen.set(listing.id, times + 1);
    return { key: times ? `${listing.id}-${times}` : String(listing.id), listing };
  });
  // A shorter list ends with the projects.
  if (hasProjects) entries.splice(ROWS_BEFORE_PROJECTS, 0, { key: PROJECTS_STRIP });
  return hasFeatured ? [{ key: FEATURED_STRIP }, ...entries] : entries;
}

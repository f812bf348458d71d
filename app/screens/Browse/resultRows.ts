import type { ElasticListing } from '@/app/domain';

export interface ResultRow {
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

/**
 * Returns the listings that appear as ordinary rows. Two or more promoted listings are shown in a separate
 * strip instead. A single promoted listing is an ordinary row.
 */
export const removeListingsOfPromotedStrip = (listings: ElasticListing[], promotedCount: number) =>
  promotedCount > 1 ? listings.slice(promotedCount) : listings;

/**
 * Builds the rows of the results list. A featured listing can occur twice, so its second row gets a different
 * key.
 */
export function buildResultRows(
  rows: ElasticListing[],
  { hasFeatured, hasProjects }: Strips = {},
): ResultRow[] {
  const countById = new Map<number, number>();
  const entries = rows.map((listing): ResultRow => {
    const count = countById.get(listing.id) ?? 0;
    countById.set(listing.id, count + 1);
    return { key: count ? `${listing.id}-${count}` : String(listing.id), listing };
  });
  // If there are fewer than `ROWS_BEFORE_PROJECTS` rows, `splice` puts the projects at the end.
  if (hasProjects) entries.splice(ROWS_BEFORE_PROJECTS, 0, { key: PROJECTS_STRIP });
  return hasFeatured ? [{ key: FEATURED_STRIP }, ...entries] : entries;
}

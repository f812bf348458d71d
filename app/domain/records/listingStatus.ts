/** The `status` of a listing whose advertising license has expired. */
export const LICENSE_EXPIRED = 10;

const OPEN = 0;

interface ListingVisibility {
  status?: number | null;
  published?: number | boolean | null;
}

/**
 * Returns whether everyone can find the listing. Check this before offering paid promotion, which has no
 * effect on other listings.
 */
export const isPubliclyVisible = ({ status, published }: ListingVisibility) =>
  status === OPEN && Boolean(published);

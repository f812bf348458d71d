/** The `status` of a listing whose advertising license has run out. */
export const LICENSE_EXPIRED = 10;

const OPEN = 0;

interface Standing {
  status?: number | null;
  published?: number | boolean | null;
}

/** Everybody can find it. To promote any other listing would be paid for nothing. */
export const isInSight = ({ status, published }: Standing) => status === OPEN && Boolean(published);

/** The `status` of a listing whose advertising license has run out. */
export const LICENSE_EXPIRED = 10;

/** The fields of a form on a page. */
export const page = { padding: 16, gap: 14 } as const;

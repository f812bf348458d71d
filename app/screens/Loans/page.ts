/** The style around the fields of a form. */
export const page = { padding: 16, gap: 14 } as const;

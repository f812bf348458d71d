export const formContentStyle = { padding: 16, gap: 14 } as const;

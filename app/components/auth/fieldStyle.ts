export const fieldStyle = { marginBottom: 20 };

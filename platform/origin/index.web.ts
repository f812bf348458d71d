export const defaultOrigin = location.origin;

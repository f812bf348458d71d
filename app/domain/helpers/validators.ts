type Value = string | number | null | undefined;

const isMatch = (pattern: RegExp, value: Value) => pattern.test(String(value ?? ''));

/** Returns whether the text is a Saudi mobile number, with or without the country code. */
export const isValidPhone = (text: Value) => isMatch(/^(?:009665|\+?9665|05|5)[0-9]{8}$/, text);

export const isNationalId = (text: Value) => isMatch(/^[12][0-9]{9}$/, text);

export const isOnlyNumber = (text: Value) => isMatch(/^[0-9]+$/, text);

const localPiece = String.raw`[^\s<>()[\]\\.,;:@"]+`;
const email = new RegExp(
  String.raw`^(?:${localPiece}(?:\.${localPiece})*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z0-9-]+\.)+[a-z]{2,})$`,
);

export const validateEmail = (text: Value) => email.test(String(text ?? '').toLowerCase());

export const isValidNumber = (value: unknown) => value === 0 || Boolean(value);

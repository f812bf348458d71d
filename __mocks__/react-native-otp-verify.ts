// The real one refuses to load without its native half.
export const startOtpListener = jest.fn(async () => true);
export const removeListener = jest.fn();

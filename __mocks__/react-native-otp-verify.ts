// Mocks the whole package, because the real package fails to load without its native module.
export const startOtpListener = jest.fn(async () => true);
export const removeListener = jest.fn();

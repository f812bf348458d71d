// Mocks the whole package, because the real package fails to load without its native module.
export const getOtp = jest.fn(async () => true);
export const addListener = jest.fn(() => ({ remove: () => undefined }));

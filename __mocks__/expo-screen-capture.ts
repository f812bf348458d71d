export const addScreenshotListener = jest.fn(() => ({ remove() {} }));

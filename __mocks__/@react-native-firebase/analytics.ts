export const getAnalytics = () => ({});
export const logEvent = jest.fn();
export const setDefaultEventParameters = jest.fn();
export const setUserId = jest.fn();
export const setUserProperties = jest.fn();

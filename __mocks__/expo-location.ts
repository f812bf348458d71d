// A phone in the middle of Riyadh.
const position = { coords: { latitude: 24.7136, longitude: 46.6753, accuracy: 10 } };

export const Accuracy = { Balanced: 3, High: 4 };
export const getLastKnownPositionAsync = async () => position;
export const getCurrentPositionAsync = async () => position;
export const watchPositionAsync = async () => ({ remove() {} });

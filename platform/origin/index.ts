/** URL of the local server as seen from an Android emulator. */
export const defaultOrigin: string = 'http://10.0.2.2:8080';

/** How an Android emulator reaches the server on its host. */
export const defaultOrigin: string = 'http://10.0.2.2:8080';

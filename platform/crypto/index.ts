import { randomUUID } from 'expo-crypto';

export { sha256 } from './sha256';
export const uuid = () => randomUUID();

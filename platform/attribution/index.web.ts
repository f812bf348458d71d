import { record } from '@/platform/outside/index.web';
import type { Attribution } from './types';

export const attribution: Attribution = {
  start: ({ appToken, production }) => record('attribution', 'start', { appToken, production }),
  track: (event) => record('attribution', 'track', event),
  openedUrl: (url) => record('attribution', 'openedUrl', url),
  setPushToken: (token) => record('attribution', 'setPushToken', token),
};

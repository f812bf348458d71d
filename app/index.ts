import { registerRoot } from '@/platform/root';
import { App } from './shell/App';

registerRoot('tarvik', App);

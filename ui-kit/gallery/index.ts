import { registerRoot } from '@/platform/root';
import { Gallery } from './Gallery';

registerRoot('gallery', () => Gallery);

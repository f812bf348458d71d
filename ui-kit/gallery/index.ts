import { startRootComponent } from '@/platform/root';
import { Gallery } from './Gallery';

startRootComponent('gallery', () => Gallery);

import { appConfig } from '@/app/core/config';
import type { FeeDefinition } from '../operations';

export const getFeeName = (fee: FeeDefinition) => fee[`name_${appConfig.lang}`] ?? '';

import type { TranslationKey } from '@/app/texts';
import type { PlannedRoute } from './plannedRoutes';

/** The titles of those planned screens that today's screens lead to. */
export const plannedTitles: Partial<Record<PlannedRoute, TranslationKey>> = {};

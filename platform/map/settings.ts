import type { MapSettings } from './types';

export let mapSettings: MapSettings = { language: 'ar' };

/** Call it before the first map is drawn, and again when the language changes: it holds for maps drawn after. */
export function setupMap(settings: Partial<MapSettings>) {
  mapSettings = { ...mapSettings, ...settings };
}

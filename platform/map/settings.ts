import type { MapSettings } from './types';

export let mapSettings: MapSettings = { language: 'ar' };

/** Sets options for maps that render later. Call this before the first map, and when the language changes. */
export function setMapSettings(settings: Partial<MapSettings>) {
  mapSettings = { ...mapSettings, ...settings };
}

import dayjs from 'dayjs';
import { analytics } from '@/platform/analytics';

export type EventParams = Record<string, unknown>;

export async function analyticsEvent(name: string, params?: EventParams) {
  try {
    await analytics.logEvent(name, params);
  } catch (error) {
    console.error(error);
  }
}

export const logUserAction = (name: string, params?: EventParams) => analyticsEvent(name, params);

export function logScreen(name: string, screenClass?: string) {
  analytics.logScreenView({ screen_name: name, screen_class: screenClass ?? name });
}

export const formatAnalyticsDate = (milliseconds: number) =>
  dayjs(milliseconds).locale('en').format('YYYY-MM-DD');

export function formatFilterChangeValueForGA(value: unknown) {
  if (!Array.isArray(value) || value.length !== 2) return value;
  const [min, max] = value;
  if (min && max) return `between ${min} and ${max}`;
  if (max) return `${max} or less`;
  return min ? `${min} or more` : value;
}

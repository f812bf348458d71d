import dayjs from 'dayjs';
import { analytics } from '@/platform/analytics';

export type EventParams = Record<string, unknown>;

export async function analyticsEvent(eventName: string, params?: EventParams) {
  try {
    await analytics.logEvent(eventName, params);
  } catch (error) {
    console.error(error);
  }
}

export const logUserAction = (eventName: string, params?: EventParams) => analyticsEvent(eventName, params);

export function logScreen(screenName: string, screenClass?: string) {
  analytics.logScreenView({ screen_name: screenName, screen_class: screenClass ?? screenName });
}

export const formatAnalyticsDate = (milliseconds: number) =>
  dayjs(milliseconds).locale('en').format('YYYY-MM-DD');

export function formatFilterChangeValueForGA(filterValue: unknown) {
  if (!Array.isArray(filterValue) || filterValue.length !== 2) return filterValue;
  const [min, max] = filterValue;
  if (min && max) return `between ${min} and ${max}`;
  if (max) return `${max} or less`;
  return min ? `${min} or more` : filterValue;
}

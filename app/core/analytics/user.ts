import { analytics } from '@/platform/analytics';
import { setCrashUser } from '../crashReporting';
import { formatAnalyticsDate } from './events';

interface ReportedUser {
  user_id: number;
  phone?: string | number | null;
  create_time?: number | null;
  type?: number | null;
  iam_verified?: boolean | number | null;
  fee?: boolean | number | null;
  paid?: number | null;
  sub_from?: number | string | null;
}

export const setUserId = (id: string) => analytics.setUserId(id);
export const setGAUserProperty = (name: string, value: string) =>
  analytics.setUserProperties({ [name]: value });

export function logUserProperties(user: ReportedUser) {
  const id = String(user.user_id);
  const properties = {
    user_registration_date: formatAnalyticsDate(Number(user.create_time) * 1000),
    user_type: String(user.type),
    user_iam_verified: String(user.iam_verified),
    user_paying: String(user.fee),
    user_subscription: String(user.paid),
    user_subscribed_since: String(user.sub_from),
  };
  setUserId(id);
  analytics.setUserProperties({ user_id: id, ...properties });
  setCrashUser({ id, phone: String(user.phone), ...properties });
  setGAUserProperty('userid_cd', id);
  setGAUserProperty('login_status', 'logged in');
}

export function setDefaultEventParameters(language: string) {
  const parameters = { country_cd: 'ksa', language_cd: language === 'ar' ? 'arabic' : 'english' };
  analytics.setDefaultEventParameters(parameters);
  analytics.setUserProperties(parameters);
}

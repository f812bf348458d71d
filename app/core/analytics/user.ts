import { analytics } from '@/platform/analytics';
import { setCrashReportUser } from '../crashReporting';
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

const toUserProperties = (user: ReportedUser) => ({
  user_registration_date: formatAnalyticsDate(Number(user.create_time) * 1000),
  user_type: String(user.type),
  user_iam_verified: String(user.iam_verified),
  user_paying: String(user.fee),
  user_subscription: String(user.paid),
  user_subscribed_since: String(user.sub_from),
});

export function logUserProperties(user: ReportedUser) {
  const id = String(user.user_id);
  const properties = toUserProperties(user);
  setUserId(id);
  analytics.setUserProperties({ user_id: id, ...properties });
  setCrashReportUser({ id, phone: String(user.phone), ...properties });
  setGAUserProperty('userid_cd', id);
  setGAUserProperty('login_status', 'logged in');
}

const emptyUserProperties: Record<keyof ReturnType<typeof toUserProperties> | 'user_id' | 'userid_cd', null> =
  {
    user_id: null,
    userid_cd: null,
    user_registration_date: null,
    user_type: null,
    user_iam_verified: null,
    user_paying: null,
    user_subscription: null,
    user_subscribed_since: null,
  };

/** Removes the user's id and properties from all later analytics events and crash reports. */
export function clearAnalyticsUser() {
  analytics.setUserId(null);
  analytics.setUserProperties({ ...emptyUserProperties, login_status: 'guest' });
  setCrashReportUser(null);
}

export function setDefaultEventParameters(language: string) {
  const parameters = { country_cd: 'ksa', language_cd: language === 'ar' ? 'arabic' : 'english' };
  analytics.setDefaultEventParameters(parameters);
  analytics.setUserProperties(parameters);
}

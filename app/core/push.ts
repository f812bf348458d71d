import { push } from '@/platform/push';
import { setAttributionPushToken } from './attribution';

export async function getMessagingToken(): Promise<string | null> {
  try {
    const token = await push.getToken();
    if (token) setAttributionPushToken(token);
    return token || null;
  } catch {
    return null;
  }
}

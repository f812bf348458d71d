import { setAttributionPushToken } from '@/app/core/attribution';
import { push } from '@/platform/push';

export async function getMessagingToken(): Promise<string | null> {
  try {
    const token = await push.getToken();
    if (token) setAttributionPushToken(token);
    return token || null;
  } catch {
    return null;
  }
}

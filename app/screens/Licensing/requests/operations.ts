import { ask } from '@/app/api/ask';
import { GET_LICENSING_REQUESTS } from './documents';

/** The licenses that the user is having issued, and whose papers are still to be completed. */
export const getLicensingRequests = () =>
  ask('auth', GET_LICENSING_REQUESTS, ({ LicensingRequests }) => LicensingRequests.getLicensingRequests);

import { runQuery } from '@/app/api/graphql';
import { GET_LICENSING_REQUESTS } from './documents';

/** Fetches the ad license requests that the user still has to complete. */
export const getLicensingRequests = () =>
  runQuery('auth', GET_LICENSING_REQUESTS, ({ LicensingRequests }) => LicensingRequests.getLicensingRequests);

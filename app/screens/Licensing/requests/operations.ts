import { runQuery } from '@/app/api/graphql';
import { GET_LICENSING_REQUESTS } from './documents';

/** The licenses that the user is having issued, and whose papers are still to be completed. */
export const getLicensingRequests = () =>
  runQuery('auth', GET_LICENSING_REQUESTS, ({ LicensingRequests }) => LicensingRequests.getLicensingRequests);

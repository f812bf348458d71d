import { runQuery } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import { GET_LICENSING_BY_TARVIK_CONFIG, VALIDATE_LICENSING_REQUEST } from './documents';

export const validateLicensingRequestInfo = (deed: Variables<'VALIDATE_LICENSING_REQUEST'>) =>
  runQuery(
    'auth',
    VALIDATE_LICENSING_REQUEST,
    ({ LicensingRequests }) => LicensingRequests.validateLicensingRequestInfo,
    deed,
  );

/** Fetches the texts and prices of the ad license service, in both languages. */
export const getLIcensingByTarvikConfig = () =>
  runQuery('open', GET_LICENSING_BY_TARVIK_CONFIG, ({ Info }) => Info.configurations);

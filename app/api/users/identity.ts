import type { Variables } from '@/contract/document';
import { runMutation, runQuery } from '../graphql';
import { CHECK_IAM_STATUS_BEFORE_VERIFICATION, GET_IAM_STATUS, GET_IAM_URL } from './documents';

/** A service for which users must verify their identity. */
export type IamService = NonNullable<Variables<'GET_IAM_URL'>['desired_service']>;

/** Fetches the URL of the web page on which users verify their identity. */
export const getIAMUri = (desired_service?: IamService) =>
  runQuery('auth', GET_IAM_URL, ({ User }) => User.getIAMUrl, { desired_service });

export const getIAMStatus = () => runQuery('auth', GET_IAM_STATUS, ({ User }) => User.getIAMStatus);

export const checkIAMIdStatusBeforeVerification = (variables: { iam_id: string }) =>
  runMutation(
    'auth',
    CHECK_IAM_STATUS_BEFORE_VERIFICATION,
    ({ User }) => User.checkIAMIdStatusBeforeVerification,
    variables,
  );

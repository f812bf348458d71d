import type { Variables } from '@/contract/document';
import { runMutation, runQuery } from '../graphql';
import { CHECK_IAM_STATUS_BEFORE_VERIFICATION, GET_IAM_STATUS, GET_IAM_URL } from './documents';

/** What a user can be verified for. */
export type IamService = NonNullable<Variables<'GET_IAM_URL'>['desired_service']>;

/** The address of the identity sign-in page. */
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

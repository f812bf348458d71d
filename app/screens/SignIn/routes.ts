/*
 * Declares the sign-in and account screens in two halves that share their names. The global
 * `RootParamList` gives the type of the params, and `signInRoutes` tells how to load each screen
 * and which options it has. The params reach the `about` callbacks with their types, so a change
 * to a param must be made in both places.
 */
import type { AfterSignInTarget } from '@/app/components/auth';
import type { IdentitySignInParams } from '@/app/components/auth/identity';
import type { RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    // Interfaces with the same name merge, so these entries join those that other modules add to
    // `RootParamList`. An `undefined` in a type means that the screen can be opened without
    // params.
    interface RootParamList {
      LoginScreen: AfterSignInTarget | undefined;
      RegisterScreen: undefined;
      RegisterVerifyScreen: { phone: string };
      RegisterPasswordScreen: { phone: string; vcode: string };
      ForgotPasswordFirstScreen: undefined;
      ForgotPasswordSecondScreen: { phone: string };
      UpdatePasswordScreen: undefined;
      ChangeMobileScreen: undefined;
      ChangeMobileVerifyScreen: { phone: string };
      DeleteAccountScreen: undefined;
      IAMLoginScreen: IdentitySignInParams | undefined;
    }
  }
}

/**
 * `satisfies` checks the entries against `RouteDefinitions` but keeps the exact keys in the type
 * of the constant.
 */
export const signInRoutes = {
  LoginScreen: {
    analyticsName: 'login',
    // The import runs when `load` is called, so the screen's module isn't pulled in by this table.
    // `then` picks the named export.
    load: () => import('@/app/components/auth').then((module) => module.LoginScreen),
  },
  RegisterScreen: { load: () => import('./RegisterScreen').then((module) => module.RegisterScreen) },
  RegisterVerifyScreen: {
    about: ({ phone }) => phone,
    load: () => import('./RegisterVerifyScreen').then((module) => module.RegisterVerifyScreen),
  },
  RegisterPasswordScreen: {
    // Gives a truthy result if both values are filled in: with a phone it returns `vcode`, and
    // with an empty phone it returns the empty phone.
    about: ({ phone, vcode }) => phone && vcode,
    load: () => import('./RegisterPasswordScreen').then((module) => module.RegisterPasswordScreen),
  },
  ForgotPasswordFirstScreen: {
    load: () => import('./ForgotPasswordFirstScreen').then((module) => module.ForgotPasswordFirstScreen),
  },
  ForgotPasswordSecondScreen: {
    about: ({ phone }) => phone,
    load: () => import('./ForgotPasswordSecondScreen').then((module) => module.ForgotPasswordSecondScreen),
  },
  UpdatePasswordScreen: {
    analyticsName: 'change_password',
    load: () => import('./UpdatePasswordScreen').then((module) => module.UpdatePasswordScreen),
  },
  ChangeMobileScreen: {
    analyticsName: 'change_mobile',
    load: () => import('./ChangeMobileScreen').then((module) => module.ChangeMobileScreen),
  },
  ChangeMobileVerifyScreen: {
    requiresSignIn: true,
    about: ({ phone }) => phone,
    load: () => import('./ChangeMobileVerifyScreen').then((module) => module.ChangeMobileVerifyScreen),
  },
  DeleteAccountScreen: {
    requiresSignIn: true,
    analyticsName: 'delete_account',
    load: () => import('./DeleteAccountScreen').then((module) => module.DeleteAccountScreen),
  },
  IAMLoginScreen: {
    requiresSignIn: true,
    analyticsName: 'iam_verification',
    load: () => import('@/app/components/auth/identity').then((module) => module.IAMLoginScreen),
  },
} satisfies Partial<RouteDefinitions>;

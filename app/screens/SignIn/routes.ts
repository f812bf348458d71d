import type { ReturnSettings } from '@/app/components/auth';
import type { IdentitySettings } from '@/app/components/auth/identity';
import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      LoginScreen: ReturnSettings | undefined;
      RegisterScreen: undefined;
      RegisterVerifyScreen: { phone: string };
      RegisterPasswordScreen: { phone: string; vcode: string };
      ForgotPasswordFirstScreen: undefined;
      ForgotPasswordSecondScreen: { phone: string };
      UpdatePasswordScreen: undefined;
      ChangeMobileScreen: undefined;
      ChangeMobileVerifyScreen: { phone: string };
      DeleteAccountScreen: undefined;
      IAMLoginScreen: IdentitySettings | undefined;
    }
  }
}

export const signInRoutes = {
  LoginScreen: {
    trackedAs: 'login',
    load: () => import('@/app/components/auth').then((module) => module.LoginScreen),
  },
  RegisterScreen: { load: () => import('./RegisterScreen').then((module) => module.RegisterScreen) },
  RegisterVerifyScreen: {
    about: ({ phone }) => phone,
    load: () => import('./RegisterVerifyScreen').then((module) => module.RegisterVerifyScreen),
  },
  RegisterPasswordScreen: {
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
    trackedAs: 'change_password',
    load: () => import('./UpdatePasswordScreen').then((module) => module.UpdatePasswordScreen),
  },
  ChangeMobileScreen: {
    trackedAs: 'change_mobile',
    load: () => import('./ChangeMobileScreen').then((module) => module.ChangeMobileScreen),
  },
  ChangeMobileVerifyScreen: {
    forMembers: true,
    about: ({ phone }) => phone,
    load: () => import('./ChangeMobileVerifyScreen').then((module) => module.ChangeMobileVerifyScreen),
  },
  DeleteAccountScreen: {
    forMembers: true,
    trackedAs: 'delete_account',
    load: () => import('./DeleteAccountScreen').then((module) => module.DeleteAccountScreen),
  },
  IAMLoginScreen: {
    forMembers: true,
    trackedAs: 'iam_verification',
    load: () => import('@/app/components/auth/identity').then((module) => module.IAMLoginScreen),
  },
} satisfies Partial<Routes>;

import type { ModalDefinitions, RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AccountScreen: undefined;
      UpdateProfileScreen: { register?: boolean } | undefined;
    }
  }
  interface ModalParamList {
    'rega-approval': undefined;
    'verify-office': undefined;
    'verify-office-form': undefined;
    'office-location': undefined;
  }
}

export const accountRoutes = {
  AccountScreen: {
    analyticsName: 'my_profile',
    load: () => import('./AccountScreen').then((module) => module.AccountScreen),
  },
  UpdateProfileScreen: {
    analyticsName: 'profile_data',
    load: () => import('./UpdateProfileScreen').then((module) => module.UpdateProfileScreen),
  },
} satisfies Partial<RouteDefinitions>;

export const accountModals = {
  'rega-approval': {
    analyticsName: 'fal_license',
    title: 'add_license',
    load: () => import('./RegaLicenseModal').then((module) => module.RegaLicenseModal),
  },
  'verify-office': {
    analyticsName: 'verify_office',
    title: 'verify_your_office',
    contentHeight: true,
    load: () => import('./office/VerifyOfficeTermsModal').then((module) => module.VerifyOfficeTermsModal),
  },
  'verify-office-form': {
    analyticsName: 'verify_office_step_1',
    title: 'verify_your_office',
    contentHeight: true,
    load: () => import('./office/VerifyOfficeFormModal').then((module) => module.VerifyOfficeFormModal),
  },
  'office-location': {
    analyticsName: 'office_location',
    title: 'office_location',
    contentHeight: true,
    load: () => import('./office/OfficeLocationModal').then((module) => module.OfficeLocationModal),
  },
} satisfies Partial<ModalDefinitions>;

import { type RouteName, useAppNavigation } from '@/app/core/navigation';

/** Where the ways to a listing begin. Each goes on with its own draft, and never with that of another. */
export function useFlowStarts() {
  const { navigate } = useAppNavigation();
  const signIn = (returnTo: RouteName, returnToParams?: object) =>
    navigate('IAMLoginScreen', { returnTo, returnToParams });
  return {
    startLicensed: (isKnown: boolean) => (isKnown ? navigate('AddRegaIDScreen') : signIn('AddRegaIDScreen')),
    startLicenceService: () => navigate('RegaLicensePrices'),
    startDailyRent: (isKnown: boolean) => {
      const params = { flow: 'daily-rent' } as const;
      if (isKnown) navigate('SelectCategoryScreen', params);
      else signIn('SelectCategoryScreen', params);
    },
    startRequest: () => navigate('SelectCategoryScreen', { isFirstPage: true }),
  };
}

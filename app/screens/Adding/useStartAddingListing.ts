import { type RouteName, useAppNavigation } from '@/app/core/navigation';

/** Returns functions that open the first screen of each way to add a listing. Each way has its own draft. */
export function useStartAddingListing() {
  const { navigate } = useAppNavigation();
  const signIn = (returnTo: RouteName, returnToParams?: object) =>
    navigate('IAMLoginScreen', { returnTo, returnToParams });
  return {
    startLicensed: (isIdentified: boolean) =>
      isIdentified ? navigate('AddRegaIDScreen') : signIn('AddRegaIDScreen'),
    startLicenceService: () => navigate('RegaLicensePrices'),
    startDailyRent: (isIdentified: boolean) => {
      const params = { flow: 'daily-rent' } as const;
      if (isIdentified) navigate('SelectCategoryScreen', params);
      else signIn('SelectCategoryScreen', params);
    },
    startRequest: () => navigate('SelectCategoryScreen', { isFirstPage: true }),
  };
}

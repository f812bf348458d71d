import { type RouteName, useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { type DraftFlow, flowStarted, updateIsRega } from '@/app/state';

/** Where the ways to a listing begin; each with a draft of its own flow. */
export function useFlowStarts() {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const start = (flow: DraftFlow) => dispatch(flowStarted(flow));
  const signIn = (returnTo: RouteName, returnToParams?: object) =>
    navigate('IAMLoginScreen', { returnTo, returnToParams });
  return {
    startLicensed: (isKnown: boolean) => {
      start('licensed');
      dispatch(updateIsRega({ isRegaAdding: true }));
      if (isKnown) navigate('AddRegaIDScreen');
      else signIn('AddRegaIDScreen');
    },
    startLicenceService: () => {
      start('licence-service');
      navigate('RegaLicensePrices');
    },
    startDailyRent: (isKnown: boolean) => {
      start('daily-rent');
      const params = { isDailyRent: true };
      if (isKnown) navigate('SelectCategoryScreen', params);
      else signIn('SelectCategoryScreen', params);
    },
    startRequest: () => {
      start('request');
      navigate('SelectCategoryScreen', { isFirstPage: true });
    },
  };
}

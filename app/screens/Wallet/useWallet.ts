import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useOwnQuery, useUser } from '@/app/state';
import { getPointsHistory } from './operations';

/** The balance and its history, as the server has them whenever the screen is shown. */
export function useWallet() {
  const { user, fetchAuthState } = useUser();
  const [isBalanceLoading, setIsBalanceLoading] = useState(true);
  const history = useOwnQuery({
    queryKey: ['getPointsHistory'],
    queryFn: async () => asList(await getPointsHistory('all')),
  });

  const { refetch } = history;
  useFocusEffect(
    useCallback(() => {
      let isShown = true;
      setIsBalanceLoading(true);
      refetch({ cancelRefetch: false });
      fetchAuthState().finally(() => isShown && setIsBalanceLoading(false));
      return () => {
        isShown = false;
      };
    }, [refetch, fetchAuthState]),
  );

  return {
    movements: history.data ?? [],
    request: toRequestState(history, 'points_not_loaded'),
    points: user?.points_balance,
    isBalanceLoading,
  };
}

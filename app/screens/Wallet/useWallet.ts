import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useSignedInQuery, useUser } from '@/app/state';
import { getPointsHistory } from './operations';

/** Returns the wallet balance and its history. Reloads both each time the screen is shown. */
export function useWallet() {
  const { user, fetchAuthState } = useUser();
  const [isBalanceLoading, setIsBalanceLoading] = useState(true);
  const history = useSignedInQuery({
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
    transactions: history.data ?? [],
    request: toRequestState(history, 'points_not_loaded'),
    points: user?.points_balance,
    isBalanceLoading,
  };
}

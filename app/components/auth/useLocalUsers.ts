import { useQuery } from '@tanstack/react-query';
import {
  addLocalUserAndLogin,
  readLocalUsers,
  removeUserAfterDelete,
  setUserNameAfterRegister,
  updateUserPhone,
} from './localUsers';

/** The users who have signed in on this device. */
export function useLocalUsers() {
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['getLocalUsers'],
    queryFn: readLocalUsers,
    networkMode: 'always',
  });
  return {
    localUsers: data,
    isLocalUsersLoading: isFetching,
    getLocalUsers: refetch,
    addLocalUserAndLogin,
    updateUserPhone,
    setUserNameAfterRegister,
    removeUserAfterDelete,
  };
}

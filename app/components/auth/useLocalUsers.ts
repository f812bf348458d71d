import { useQuery } from '@tanstack/react-query';
import {
  addLocalUserAndLogin,
  readSavedUsers,
  removeUserAfterDelete,
  setUserNameAfterRegister,
  updateUserPhone,
} from './localUsers';

/** Returns the users who have signed in on this device, and functions that change this list. */
export function useLocalUsers() {
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['getLocalUsers'],
    queryFn: readSavedUsers,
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

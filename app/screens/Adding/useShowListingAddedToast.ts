import { useQuery } from '@tanstack/react-query';
import { appConfig } from '@/app/core/config';
import { toast } from '@/ui-kit';
import { addListingRulesSuccessMessage } from './operations';

/**
 * Loads the success messages for added listings from the server, and returns a function that shows one of
 * them.
 */
export function useShowListingAddedToast() {
  const { data, isLoading } = useQuery({
    queryKey: ['addListingRulesSuccessMessage'],
    queryFn: addListingRulesSuccessMessage,
  });

  function showSuccess(kind: 'marketing_request' | 'licensed_listing') {
    const body = data?.[kind]?.[appConfig.lang];
    if (body) toast({ body });
  }
  return { isLoading, showSuccess };
}

import { useQuery } from '@tanstack/react-query';
import { appConfig } from '@/app/core/config';
import { toast } from '@/ui-kit';
import { addListingRulesSuccessMessage } from './operations';

/** The server writes what the user reads once a listing is there. */
export function useSuccessText() {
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

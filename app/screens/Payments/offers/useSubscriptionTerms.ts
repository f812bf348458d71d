import { useQuery } from '@tanstack/react-query';
import { useSubmit } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { readJson } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import { getSubscriptionsTerms } from '../operations';

type Terms = Partial<Record<string, { title?: string; content?: string }>> | null;

/** Asks for consent to the terms. What did not load is asked for again. */
export function useSubscriptionTerms(onAgree: () => void) {
  const { data, refetch } = useQuery({
    queryKey: ['getSubscriptionsTerms'],
    queryFn: async () => (await getSubscriptionsTerms()) ?? '',
    // The press is answered without a connection too.
    networkMode: 'always',
  });
  return useSubmit('agreeToSubscriptionTerms', async () => {
    const text = data || (await refetch()).data;
    const { title, content } = (readJson(text) as Terms)?.[appConfig.lang] ?? {};
    showDialog({
      message: [title, content].filter(Boolean).join('\n\n'),
      buttons: {
        neutral: { text: strings('cancel') },
        positive: { text: strings('agree'), onPress: onAgree },
      },
    });
  });
}

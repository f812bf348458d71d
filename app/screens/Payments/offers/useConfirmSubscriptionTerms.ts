import { useQuery } from '@tanstack/react-query';
import { useSubmit } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { parseJsonOrNull } from '@/app/core/helpers';
import { useGetIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import { getSubscriptionsTerms } from '../operations';

type Terms = Partial<Record<string, { title?: string; content?: string }>> | null;

/**
 * Returns a `submit` function that shows the subscription terms. `onAgree` runs when the user accepts them.
 */
export function useConfirmSubscriptionTerms(onAgree: () => void) {
  const isCurrentScreen = useGetIsCurrentScreen();
  const { data, refetch } = useQuery({
    queryKey: ['getSubscriptionsTerms'],
    queryFn: async () => (await getSubscriptionsTerms()) ?? '',
    // Fails immediately when offline, so that a press on the button shows an error.
    networkMode: 'always',
  });
  return useSubmit('agreeToSubscriptionTerms', async () => {
    const text = data || (await refetch()).data;
    if (!isCurrentScreen()) return;
    const { title, content } = (parseJsonOrNull(text) as Terms)?.[appConfig.lang] ?? {};
    showDialog({
      message: [title, content].filter(Boolean).join('\n\n'),
      buttons: {
        neutral: { text: strings('cancel') },
        positive: { text: strings('agree'), onPress: onAgree },
      },
    });
  });
}

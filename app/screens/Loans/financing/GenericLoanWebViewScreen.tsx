import { createIframeApplication } from '@/app/api/loans';
import { AppLayout, WebPage } from '@/app/components';
import { NotLoaded, toRequestState } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { useOwnQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';

/** The address comes from the server: only a web page may run inside the app. */
const isWebPage = (address: string) => /^https?:\/\//i.test(address);

/** The application of the partner who finances the listing, on the partner's own page. */
export function GenericLoanWebViewScreen() {
  const { id } = useAppRoute<'GenericLoanWebViewScreen'>().params.listing;
  const query = useOwnQuery({
    queryKey: ['createIframeApplication', id],
    queryFn: async () => {
      const address = await createIframeApplication({ listing_id: id });
      if (!address || !isWebPage(address)) throw new Error('The answer lacks the address');
      return address;
    },
    // Another address would take away what is being filled in.
    staleTime: Number.POSITIVE_INFINITY,
    meta: { isAskedOnce: true },
  });
  return (
    <AppLayout>
      {query.data ? (
        <WebPage
          key={query.data}
          uri={query.data}
          title={strings('request_loan')}
          isPrivate
          loader={<Loader overlay />}
        />
      ) : (
        <NotLoaded request={toRequestState(query, 'page_not_loaded')} placeholder={<Loader overlay />} />
      )}
    </AppLayout>
  );
}

import { createIframeApplication } from '@/app/api/loans';
import { AppLayout, WebPage } from '@/app/components';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { useAppRoute, useIsScreenCovered } from '@/app/core/navigation';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';

/** Checks that a URL from the server is a web page. Other URLs must not open inside the app. */
const isWebPage = (url: string) => /^https?:\/\//i.test(url);

/** Shows the web page of the financing partner, where the user applies for a loan. */
export function GenericLoanWebViewScreen() {
  const { id } = useAppRoute<'GenericLoanWebViewScreen'>().params.listing;
  const isCovered = useIsScreenCovered();
  const query = useSignedInQuery({
    queryKey: ['createIframeApplication', id],
    queryFn: async () => {
      const url = await createIframeApplication({ listing_id: id });
      if (!url || !isWebPage(url)) throw new Error('The response contains no URL');
      return url;
    },
    // Never refetched, because a new URL would reload the page and lose the user's input.
    staleTime: Number.POSITIVE_INFINITY,
    meta: { isFetchedOnce: true },
  });
  return (
    <AppLayout>
      {query.data ? (
        <WebPage
          key={query.data}
          uri={query.data}
          title={strings('request_loan')}
          isPrivate
          canOpenOtherApps={!isCovered}
          loader={<Loader overlay />}
        />
      ) : (
        <LoadingOrError request={toRequestState(query, 'page_not_loaded')} placeholder={<Loader overlay />} />
      )}
    </AppLayout>
  );
}

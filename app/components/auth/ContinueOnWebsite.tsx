import { useQuery } from '@tanstack/react-query';
import Globe from 'lucide-react-native/icons/globe';
import { useEffect, useEffectEvent, useState } from 'react';
import { generateOTP } from '@/app/api/users';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useIsScreenCovered } from '@/app/core/navigation';
import { useUserQueryKey } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';
import { AppLayout } from '../AppLayout';
import { EmptyStateNotice, LoadingOrError, toRequestState } from '../lists';

/** Opens a page of the website in the browser. The one-time code signs the user in there. */
export const openWebsiteSignedIn = (pagePath: string, oneTimeCode: string) =>
  openUrl(`${appConfig.saTarvikUrl}${pagePath}?otp=${encodeURIComponent(oneTimeCode)}`);

interface ContinueOnWebsiteProps {
  pagePath: string;
  /**
   * True if the user has just chosen to open the website. Otherwise, for example when a link opened this
   * screen, the user must first press a button.
   */
  isConfirmed?: boolean;
  /** Closes this screen when the website opens, because the screen has no content of its own. */
  closeScreen: () => void;
}

/**
 * Opens a page of the website and signs the user in there. Used for features that exist only on the website.
 */
export function ContinueOnWebsite({ pagePath, isConfirmed = false, closeScreen }: ContinueOnWebsiteProps) {
  const [isAgreed, setIsAgreed] = useState(isConfirmed);
  const isCovered = useIsScreenCovered();
  const query = useQuery({
    queryKey: useUserQueryKey(['generateOTP']),
    queryFn: generateOTP,
    enabled: isAgreed,
    // Don't cache the code: each visit needs a new one-time code.
    gcTime: 0,
  });

  const openWebsite = useEffectEvent((code: string) => {
    closeScreen();
    openWebsiteSignedIn(pagePath, code);
  });
  const code = query.data;
  useEffect(() => {
    if (code && !isCovered) openWebsite(code);
  }, [code, isCovered]);

  if (!isAgreed) {
    const action = { title: strings('continue'), onPress: () => setIsAgreed(true) };
    return (
      <AppLayout>
        <EmptyStateNotice icon={Globe} title={strings('site_opens_signed_in')} action={action} />
      </AppLayout>
    );
  }
  return (
    <AppLayout>
      {!code && (
        <LoadingOrError request={toRequestState(query, 'page_not_loaded')} placeholder={<Loader overlay />} />
      )}
    </AppLayout>
  );
}

import { useQuery } from '@tanstack/react-query';
import Globe from 'lucide-react-native/icons/globe';
import { useEffect, useEffectEvent, useState } from 'react';
import { generateOTP } from '@/app/api/users';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useIsCovered } from '@/app/core/navigation';
import { useOwnKey } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';
import { AppLayout } from '../AppLayout';
import { ListNotice, NotLoaded, toRequestState } from '../lists';

/** Opens a page of the web site, where the one-time code signs the user in. */
export const openSite = (page: string, code: string) =>
  openUrl(`${appConfig.saTarvikUrl}${page}?otp=${encodeURIComponent(code)}`);

interface WebHandoverProps {
  page: string;
  /** The user has asked for it. Links and messages bring others here, and those are asked first. */
  isWanted?: boolean;
  /** Closes the screen, which has nothing to show itself. */
  leave: () => void;
}

/** Stands for a screen that the web site has in its place. */
export function WebHandover({ page, isWanted = false, leave }: WebHandoverProps) {
  const [isAgreed, setIsAgreed] = useState(isWanted);
  const isCovered = useIsCovered();
  const query = useQuery({
    queryKey: useOwnKey(['generateOTP']),
    queryFn: generateOTP,
    enabled: isAgreed,
    // Each visit needs a fresh one.
    gcTime: 0,
  });

  const handOver = useEffectEvent((code: string) => {
    leave();
    openSite(page, code);
  });
  const code = query.data;
  useEffect(() => {
    if (code && !isCovered) handOver(code);
  }, [code, isCovered]);

  if (!isAgreed) {
    const action = { title: strings('continue'), onPress: () => setIsAgreed(true) };
    return (
      <AppLayout>
        <ListNotice icon={Globe} title={strings('site_opens_signed_in')} action={action} />
      </AppLayout>
    );
  }
  return (
    <AppLayout>
      {!code && (
        <NotLoaded request={toRequestState(query, 'page_not_loaded')} placeholder={<Loader overlay />} />
      )}
    </AppLayout>
  );
}

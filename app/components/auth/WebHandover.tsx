import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { generateOTP } from '@/app/api/users';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useIsCovered } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { Loader } from '@/ui-kit';
import { AppLayout } from '../AppLayout';
import { MissingRows, requestOf } from '../lists';

/** Opens a page of the web site, where the one-time code signs the user in. */
export const openSite = (page: string, code: string) =>
  openUrl(`${appConfig.saTarvikUrl}${page}?otp=${encodeURIComponent(code)}`);

interface WebHandoverProps {
  page: string;
  /** Closes the screen, which has nothing to show itself. */
  leave: () => void;
}

/** Stands for a screen that the web site has in its place. */
export function WebHandover({ page, leave }: WebHandoverProps) {
  const isCovered = useIsCovered();
  const userId = useUser().user?.user_id;
  const query = useQuery({
    queryKey: ['generateOTP', userId],
    queryFn: generateOTP,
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

  return (
    <AppLayout>
      <MissingRows request={requestOf(query)} placeholder={<Loader overlay />} />
    </AppLayout>
  );
}

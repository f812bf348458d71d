import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useSubmit } from '@/app/components';
import { callNumber, openUrl } from '@/app/core/helpers';
import { useGetIsCurrentScreen } from '@/app/core/navigation';
import { MutationFailedError } from '@/app/core/request';
import { settings } from '@/app/core/settings';
import { strings } from '@/app/texts';
import { hideToast, toast } from '@/ui-kit';
import {
  getProjectDetailsV3,
  getProjectPhone,
  getProjectWhatsapp,
  showInterestInProject,
} from '../operations';

export const showProjectNotFoundToast = () => toast({ type: 'error', body: strings('project_not_found') });

export function useProjectDetails(projectId: number) {
  const project_id = projectId;
  const isCurrent = useGetIsCurrentScreen();
  const query = useQuery({
    queryKey: ['getProjectDetailsV3', projectId],
    queryFn: () => getProjectDetailsV3({ project_id }),
  });

  // Fetches a phone number, and opens the call or chat only if the user is still on this screen.
  async function contactByNumber(
    fetchNumber: typeof getProjectPhone,
    open: (number: string) => Promise<void>,
  ) {
    const number = await fetchNumber({ project_id });
    if (!number) throw new MutationFailedError(strings('error_something_wrong'));
    if (isCurrent()) await open(number);
  }
  const call = useSubmit(['getProjectPhone', projectId], () => contactByNumber(getProjectPhone, callNumber));
  const whatsapp = useSubmit(['getProjectWhatsapp', projectId], () =>
    contactByNumber(getProjectWhatsapp, (number) =>
      openUrl(`${settings.whatsappUrl}/${encodeURIComponent(number)}`),
    ),
  );
  const interest = useSubmit(['showInterestInProject', projectId], async () => {
    await showInterestInProject({ project_id });
    toast({ body: strings('information_sent_confirm') });
  });

  // The toast doesn't name the project, so it must disappear when another project is shown.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when another project is shown
  useEffect(() => hideToast, [projectId]);

  return {
    query,
    call,
    whatsapp,
    interest,
  };
}

import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useSubmit } from '@/app/components';
import { toRequestState } from '@/app/components/lists';
import { callNumber, openUrl } from '@/app/core/helpers';
import { useIsCurrentScreen } from '@/app/core/navigation';
import { isRejection, RefusedError } from '@/app/core/request';
import { settings } from '@/app/core/settings';
import { strings } from '@/app/texts';
import { hideToast, toast } from '@/ui-kit';
import {
  getProjectDetailsV3,
  getProjectPhone,
  getProjectWhatsapp,
  showInterestInProject,
} from '../operations';

export const projectNotFoundToast = () => toast({ type: 'error', body: strings('project_not_found') });

export function useProjectDetails(projectId: number) {
  const project_id = projectId;
  const isCurrent = useIsCurrentScreen();
  const details = useQuery({
    queryKey: ['getProjectDetailsV3', projectId],
    queryFn: () => getProjectDetailsV3({ project_id }),
  });
  const { data: project, isError, error } = details;

  // The number is for the page that asked for it: a later one opens no call.
  async function reach(ask: typeof getProjectPhone, open: (number: string) => Promise<void>) {
    const number = await ask({ project_id });
    if (!number) throw new RefusedError(strings('error_something_wrong'));
    if (isCurrent()) await open(number);
  }
  const call = useSubmit(['getProjectPhone', projectId], () => reach(getProjectPhone, callNumber));
  const whatsapp = useSubmit(['getProjectWhatsapp', projectId], () =>
    reach(getProjectWhatsapp, (number) => openUrl(`${settings.whatsappUrl}/${encodeURIComponent(number)}`)),
  );
  const interest = useSubmit(['showInterestInProject', projectId], async () => {
    await showInterestInProject({ project_id });
    toast({ body: strings('information_sent_confirm') });
  });

  // The toast does not say which project it is about, so it goes when another one is shown.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another project ends it
  useEffect(() => hideToast, [projectId]);

  return {
    project: project ?? undefined,
    isMissing: project === null || (isError && !project && isRejection(error)),
    request: toRequestState(details, 'page_not_loaded'),
    call,
    whatsapp,
    interest,
  };
}

import { useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';
import { appStore, useAppDispatch } from '@/app/core/store';
import { addOpenedProject } from '@/app/state';
import { incrementProjectViews } from '../operations';

/** Opening a project counts once a run of the app. */
export function useProjectViews(id: number) {
  const dispatch = useAppDispatch();
  const { mutate } = useMutation({
    mutationKey: ['incrementProjectViews'],
    mutationFn: incrementProjectViews,
    onSuccess: (_, counted) => dispatch(addOpenedProject({ project: { id: counted } })),
  });
  useEffect(() => {
    if (!appStore.getState().listing.openedProjects[id]) mutate(id);
  }, [id, mutate]);
}

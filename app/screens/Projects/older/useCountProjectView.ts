import { useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';
import { appStore, useAppDispatch } from '@/app/core/store';
import { addOpenedProject } from '@/app/state';
import { incrementProjectViews } from '../operations';

/** Counts a view of the project, at most once until the app is restarted. */
export function useCountProjectView(id: number) {
  const dispatch = useAppDispatch();
  const { mutate } = useMutation({
    mutationKey: ['incrementProjectViews'],
    mutationFn: incrementProjectViews,
    onSuccess: (_, countedId) => dispatch(addOpenedProject({ project: { id: countedId } })),
  });
  useEffect(() => {
    if (!appStore.getState().listing.openedProjects[id]) mutate(id);
  }, [id, mutate]);
}

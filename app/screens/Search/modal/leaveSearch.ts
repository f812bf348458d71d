import { appStore } from '@/app/core/store';
import { closeGlobalModal } from '@/app/state';

/** The drawer is gone before the next screen opens over it. */
export function leaveSearch(next: () => void) {
  appStore.dispatch(closeGlobalModal());
  requestAnimationFrame(next);
}

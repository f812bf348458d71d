import type { ModalFrame } from '@/app/core/navigation';
import type { ListingFields } from '@/app/domain';

interface PlannedParams {
  'add-existing-contract': { listing: ListingFields };
}

export type PlannedModal = keyof PlannedParams;

declare global {
  interface ModalParamList extends PlannedParams {}
}

// Modals whose content is still to be built. A feature that brings it takes its modal out of here.
const planned: Record<PlannedModal, ModalFrame> = {
  'add-existing-contract': { title: 'create_new_marketing_agreement' },
};

const load = () => import('./PlannedModal').then((module) => module.PlannedModal);

export const plannedModals = Object.fromEntries(
  Object.entries(planned).map(([type, frame]) => [type, { ...frame, load }]),
) as Record<PlannedModal, ModalFrame & { load: typeof load }>;

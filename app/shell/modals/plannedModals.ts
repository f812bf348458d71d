import type { ModalFrame } from '@/app/core/navigation';
import type { ListingFields } from '@/app/domain';

interface PlannedParams {
  stats: undefined;
  services: undefined;
  'add-existing-contract': { listing: ListingFields };
  'report-annoying-calls': { listing: ListingFields };
  'group-housing': { listing: ListingFields };
  'add-owner-notes': { listing: ListingFields };
}

export type PlannedModal = keyof PlannedParams;

declare global {
  interface ModalParamList extends PlannedParams {}
}

// Modals whose content is still to be built. A feature that brings it takes its modal out of here.
const planned: Record<PlannedModal, ModalFrame> = {
  stats: {},
  services: { title: 'services' },
  'add-existing-contract': { title: 'create_new_marketing_agreement' },
  'report-annoying-calls': { trackedAs: 'report_call', title: 'report_annoying_call' },
  'group-housing': { title: 'add_gh_screen_title' },
  'add-owner-notes': { trackedAs: 'owner_note', title: 'owner_notes' },
};

const load = () => import('./PlannedModal').then((module) => module.PlannedModal);

export const plannedModals = Object.fromEntries(
  Object.entries(planned).map(([type, frame]) => [type, { ...frame, load }]),
) as Record<PlannedModal, ModalFrame & { load: typeof load }>;

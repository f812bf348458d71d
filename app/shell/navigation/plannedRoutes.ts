import type { RouteFrame } from '@/app/core/navigation';

// Routes whose screens are still to be built. Each shows its name and a way back,
// so that every place of the app can be opened; a feature that brings its screen
// takes the name out of here.
const planned = {
  // Marketing agreements
  NewContractDocumentationScreen: { animation: 'none' },
  AllContractsDocumentationsScreen: { trackedAs: 'agent_agreement_list' },
  ContractDocumentationScreen: { trackedAs: 'agent_agreement_data' },
} satisfies Record<string, RouteFrame>;

export type PlannedRoute = keyof typeof planned;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Record<PlannedRoute, Record<string, unknown> | undefined> {}
  }
}

const load = () => import('./PlannedScreen').then((module) => module.PlannedScreen);

export const plannedRoutes = Object.fromEntries(
  Object.entries<RouteFrame>(planned).map(([name, frame]) => [name, { ...frame, load }]),
) as Record<PlannedRoute, RouteFrame & { load: typeof load }>;

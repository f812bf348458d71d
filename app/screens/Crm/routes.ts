import type { CRMClient } from '@/app/api/crm';
import type { Routes } from '@/app/core/navigation';
import type { ElasticListing } from '@/app/domain';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CRMClientsScreen: undefined;
      CRMTasksListScreen: undefined;
      CRMTaskDetailsScreen: { taskId: number; clientId?: number | null };
      CRMNewClientScreen: undefined;
      CRMEditClientScreen: { client: CRMClient };
      TarvikCRMGuideScreen: undefined;
      CRMSelectListingScreen: { onSelect: (listing: ElasticListing) => void };
    }
  }
}

export const crmRoutes = {
  CRMClientsScreen: {
    trackedAs: 'client_list',
    load: () => import('./clients/CRMClientsScreen').then((module) => module.CRMClientsScreen),
  },
  CRMTasksListScreen: {
    trackedAs: 'task_list',
    load: () => import('./tasks/CRMTasksListScreen').then((module) => module.CRMTasksListScreen),
  },
  CRMTaskDetailsScreen: {
    trackedAs: 'task_detail',
    about: ({ taskId }) => taskId,
    opensAnew: true,
    load: () => import('./record/CRMTaskDetailsScreen').then((module) => module.CRMTaskDetailsScreen),
  },
  CRMNewClientScreen: {
    trackedAs: 'client_data',
    load: () => import('./forms/CRMNewClientScreen').then((module) => module.CRMNewClientScreen),
  },
  CRMEditClientScreen: {
    trackedAs: 'task_data',
    about: ({ client }) => client?.client_id,
    opensAnew: true,
    load: () => import('./forms/CRMEditClientScreen').then((module) => module.CRMEditClientScreen),
  },
  TarvikCRMGuideScreen: {
    trackedAs: 'generic_webview',
    load: () => import('./TarvikCRMGuideScreen').then((module) => module.TarvikCRMGuideScreen),
  },
  CRMSelectListingScreen: {
    about: ({ onSelect }) => onSelect,
    load: () => import('./CRMSelectListingScreen').then((module) => module.CRMSelectListingScreen),
  },
} satisfies Partial<Routes>;

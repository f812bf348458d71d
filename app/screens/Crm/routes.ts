import type { CRMClient } from '@/app/api/crm';
import type { RouteDefinitions } from '@/app/core/navigation';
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
    analyticsName: 'client_list',
    load: () => import('./clients/CRMClientsScreen').then((module) => module.CRMClientsScreen),
  },
  CRMTasksListScreen: {
    analyticsName: 'task_list',
    load: () => import('./tasks/CRMTasksListScreen').then((module) => module.CRMTasksListScreen),
  },
  CRMTaskDetailsScreen: {
    analyticsName: 'task_detail',
    about: ({ taskId }) => taskId,
    opensScreenPerId: true,
    load: () => import('./record/CRMTaskDetailsScreen').then((module) => module.CRMTaskDetailsScreen),
  },
  CRMNewClientScreen: {
    analyticsName: 'client_data',
    load: () => import('./forms/CRMNewClientScreen').then((module) => module.CRMNewClientScreen),
  },
  CRMEditClientScreen: {
    analyticsName: 'task_data',
    about: ({ client }) => client?.client_id,
    opensScreenPerId: true,
    load: () => import('./forms/CRMEditClientScreen').then((module) => module.CRMEditClientScreen),
  },
  TarvikCRMGuideScreen: {
    analyticsName: 'generic_webview',
    load: () => import('./TarvikCRMGuideScreen').then((module) => module.TarvikCRMGuideScreen),
  },
  CRMSelectListingScreen: {
    about: ({ onSelect }) => onSelect,
    load: () => import('./CRMSelectListingScreen').then((module) => module.CRMSelectListingScreen),
  },
} satisfies Partial<RouteDefinitions>;

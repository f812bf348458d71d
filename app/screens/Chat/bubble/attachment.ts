import type { Thread } from '@/app/api/chat';

/** What the places that a message's hashtags name are told by its attachment. */
export function paramsOf({ attachment, content }: Thread): Record<string, unknown> {
  switch (attachment?.type) {
    case 'DISTRICT_RATING':
      return { districtId: attachment.district_id, districtName: attachment.district_name };
    case 'SUBSCRIPTION_ADD_USER':
    case 'SUBSCRIPTION_REMOVE_USER':
      return { sub_user_id: attachment.sub_user_id, request: content };
    case 'OPEN_PROJECT_SCREEN':
      return { projectId: attachment.project_id };
    case 'OPEN_SEARCH_SCREEN':
      return { userSearchId: attachment.search_id };
    case 'OPEN_DEVELOPER_SCREEN':
      return { developerId: attachment.developer_id };
    default:
      return {};
  }
}

import type { Thread } from '@/app/api/chat';

/**
 * Returns the route params for the screen that a hashtag in a chat message opens. The message's attachment
 * contains the values, such as the id of a project.
 */
export function getParamsForHashtagTarget({ attachment, content }: Thread): Record<string, unknown> {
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

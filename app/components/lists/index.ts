export { ListNotice } from './ListNotice';
export {
  FailedRequest,
  joinRequests,
  ListEnd,
  type ListRequest,
  NotLoaded,
  toRequestState,
} from './ListRequest';
export { PagedList, type PagedListProps } from './PagedList';
export { type PagedRows, usePagedList } from './usePagedList';

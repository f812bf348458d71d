export { ListNotice } from './ListNotice';
export {
  FailedRequest,
  joinRequests,
  ListEnd,
  type ListRequest,
  NotLoaded,
  requestOf,
} from './ListRequest';
export { PagedList, type PagedListProps } from './PagedList';
export { type PagedRows, usePagedList } from './usePagedList';

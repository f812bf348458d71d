export { EmptyStateNotice } from './EmptyStateNotice';
export { PagedList, type PagedListProps } from './PagedList';
export {
  combineRequestStates,
  InlineRequestError,
  LoadingOrError,
  PagedListFooter,
  type RequestState,
  toRequestState,
} from './RequestState';
export { type PagedRows, usePagedList } from './usePagedList';

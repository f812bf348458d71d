export { ListNotice } from './ListNotice';
export { FailedRequest, ListEnd, type ListRequest, MissingRows, requestOf } from './ListRequest';
export { PagedList, type PagedListProps } from './PagedList';
export { type PagedRows, usePagedList } from './usePagedList';

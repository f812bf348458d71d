import { useLasting } from '@/app/components';
import type { usePagedList } from '@/app/components/lists';
import { Loader } from '@/ui-kit';

type Rows = Pick<ReturnType<typeof usePagedList>, 'rows' | 'pages' | 'request'>;

/**
 * Over rows that those of another choice will replace. A further page says so at the end of the
 * list: up here it would push away what is being read.
 */
export function RowsToCome({ list: { rows, pages, request } }: { list: Rows }) {
  const isSlow = useLasting(!pages && request.isFetching);
  return isSlow && rows.length > 0 ? <Loader /> : null;
}

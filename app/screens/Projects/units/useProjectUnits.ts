import { useState } from 'react';
import { usePagedList } from '@/app/components/lists';
import type { WhereInput } from '@/app/domain';
import { fetchProjectUnits, type UnitSort } from '../operations';

const PAGE = 50;

/** The units of one project, as they are filtered and sorted. */
export function useProjectUnits({ project_id }: { project_id: number }) {
  const [searchFields, setSearchFields] = useState<WhereInput>({});
  const [sortInput, setSortInput] = useState<UnitSort>({});

  const units = usePagedList({
    queryKey: ['fetchProjectUnits', project_id, searchFields, sortInput],
    notLoaded: 'units_not_loaded',
    fetchPage: (from?: number) => fetchProjectUnits(project_id, searchFields, sortInput, from),
    listKey: 'listings',
    idKey: 'id',
    // A full page may be the last one: only the answer to the next request tells.
    nextCursor: (_, { rows }) => (rows >= PAGE ? rows : undefined),
  });

  return {
    units,
    searchFields,
    updateSingleSearchField: (fields: WhereInput) => setSearchFields((held) => ({ ...held, ...fields })),
    resetSearch: () => setSearchFields({}),
    updateSortInput: setSortInput,
  };
}

export type ProjectUnits = ReturnType<typeof useProjectUnits>;

import { useState } from 'react';
import { usePagedList } from '@/app/components/lists';
import type { WhereInput } from '@/app/domain';
import { fetchProjectUnits, type UnitSort } from '../operations';

const PAGE_SIZE = 50;

/** Fetches the units of a project, and holds their filters and sort order. */
export function useProjectUnits({ project_id }: { project_id: number }) {
  const [searchFields, setSearchFields] = useState<WhereInput>({});
  const [sortInput, setSortInput] = useState<UnitSort>({});

  const units = usePagedList({
    queryKey: ['fetchProjectUnits', project_id, searchFields, sortInput],
    notLoaded: 'units_not_loaded',
    fetchPage: (from?: number) => fetchProjectUnits(project_id, searchFields, sortInput, from),
    listKey: 'listings',
    idKey: 'id',
    // If the page is full, there may be more units, so the list can request another page.
    nextCursor: (_, { rows }) => (rows >= PAGE_SIZE ? rows : undefined),
  });

  return {
    units,
    searchFields,
    updateSingleSearchField: (fields: WhereInput) =>
      setSearchFields((current) => ({ ...current, ...fields })),
    resetSearch: () => setSearchFields({}),
    updateSortInput: setSortInput,
  };
}

export type ProjectUnits = ReturnType<typeof useProjectUnits>;

import { useMutation } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { gisServiceFind, gisServiceFindNearestBlock } from '@/app/api/parcels';
import { strings } from '@/app/texts';
import type { LatLng } from '@/platform/map';
import { getParcelCenter } from './parcelShapes';

/**
 * Searches for a parcel, then for the blocks around it. If the user resets or searches again, the result of
 * the earlier search is ignored.
 */
export function useParcelSearch(
  initialNumbers: { plan: string; parcel: string },
  onFound: (center: LatLng) => void,
) {
  const hasInitialNumbers = Boolean(initialNumbers.plan && initialNumbers.parcel);
  const [numbers, setNumbers] = useState(initialNumbers);
  const [isResultShown, setIsResultShown] = useState(hasInitialNumbers);
  const [error, setError] = useState('');
  const find = useMutation({ mutationKey: ['gisServiceFind'], mutationFn: gisServiceFind });
  const findBlocks = useMutation({
    mutationKey: ['findNearestBlock'],
    mutationFn: gisServiceFindNearestBlock,
  });

  function search() {
    findBlocks.reset();
    find.mutate(numbers, {
      onSuccess(parcel) {
        if (!parcel) return setError(strings('error_check_field_value'));
        const center = getParcelCenter(parcel);
        if (!center) return;
        findBlocks.mutate(center);
        onFound(center);
        setIsResultShown(true);
        setError('');
      },
    });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: searches once, for the plan and parcel numbers given at the start
  useEffect(() => {
    if (hasInitialNumbers) search();
  }, []);

  function reset() {
    find.reset();
    findBlocks.reset();
    setNumbers({ plan: '', parcel: '' });
    setIsResultShown(false);
    setError('');
  }

  return {
    numbers,
    setNumbers,
    error,
    isResultShown,
    isSearching: find.isPending,
    parcel: find.data,
    blocks: findBlocks.data,
    isFindingBlocks: findBlocks.isPending,
    search,
    reset,
  };
}

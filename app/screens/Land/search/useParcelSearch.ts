import { useMutation } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { gisServiceFind, gisServiceFindNearestBlock } from '@/app/api/parcels';
import { strings } from '@/app/texts';
import type { LatLng } from '@/platform/map';
import { centerOfParcel } from './parcelShapes';

/**
 * Looks a parcel up, then the blocks around it. A look-up that is given up, or followed by the
 * next one, is no longer answered.
 */
export function useParcelSearch(given: { plan: string; parcel: string }, onFound: (center: LatLng) => void) {
  const isGiven = Boolean(given.plan && given.parcel);
  const [numbers, setNumbers] = useState(given);
  const [isResultShown, setIsResultShown] = useState(isGiven);
  const [error, setError] = useState('');
  const find = useMutation({ mutationKey: ['gisServiceFind'], mutationFn: gisServiceFind });
  const findBlocks = useMutation({
    mutationKey: ['findNearestBlock'],
    mutationFn: gisServiceFindNearestBlock,
  });

  function search() {
    findBlocks.reset();
    find.mutate(numbers, {
      onSuccess(found) {
        if (!found) return setError(strings('error_check_field_value'));
        const center = centerOfParcel(found);
        if (!center) return;
        findBlocks.mutate(center);
        onFound(center);
        setIsResultShown(true);
        setError('');
      },
    });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the parcel that the screen was opened with
  useEffect(() => {
    if (isGiven) search();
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

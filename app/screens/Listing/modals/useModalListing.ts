import { useAppSelector } from '@/app/core/store';
import type { ShownListing } from '../types';

/** The listing that the global modal was opened for. */
export function useModalListing() {
  const { listing, isOwner } = useAppSelector((state) => state.general.globalModalParams);
  return { listing: listing as ShownListing | null, isOwner: Boolean(isOwner) };
}

import type { RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import { MAX_HEIGHT } from '@/app/components/listing';

// React Native's `ScrollView` type lacks `getInnerViewRef`.
interface WithInnerView {
  getInnerViewRef(): View | null;
}

// The payments table of each mounted listing, by listing id. Several listing screens can be open at once, so
// a single ref could point to another screen's table.
const tables = new Map<number, RefObject<View | null>>();

export function registerPaymentsTableAsScrollTarget(listingId: number, table: RefObject<View | null>) {
  tables.set(listingId, table);
  return () => {
    if (tables.get(listingId) === table) tables.delete(listingId);
  };
}

export function scrollToPaymentsTable(listingId: number, scrollView: RefObject<ScrollView | null>) {
  const view = scrollView.current;
  const content = (view as unknown as WithInnerView | null)?.getInnerViewRef();
  if (!view || !content) return;
  tables.get(listingId)?.current?.measureLayout(content, (_, top) => view.scrollTo({ y: top - MAX_HEIGHT }));
}

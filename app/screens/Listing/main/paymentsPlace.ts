import type { RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import { MAX_HEIGHT } from '@/app/components/listing';

// Missing in the types.
interface Inner {
  getInnerViewRef(): View | null;
}

// The table of each listing that is drawn. Pages lie on one another, so one place
// for all of them would lead to another page's table.
const tables = new Map<number, RefObject<View | null>>();

export function keepPaymentsTable(id: number, table: RefObject<View | null>) {
  tables.set(id, table);
  return () => {
    if (tables.get(id) === table) tables.delete(id);
  };
}

export function scrollToPayments(id: number, scrollView: RefObject<ScrollView | null>) {
  const view = scrollView.current;
  const content = (view as unknown as Inner | null)?.getInnerViewRef();
  if (!view || !content) return;
  tables.get(id)?.current?.measureLayout(content, (_, top) => view.scrollTo({ y: top - MAX_HEIGHT }));
}

import { useEffect, useEffectEvent } from 'react';
import { ecensGATracker } from '@/app/api/analytics';
import { increment } from '@/app/api/listing';
import { logScreen, logUserAction } from '@/app/core/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import { noop } from '@/app/core/helpers';
import type { ShownListing } from '@/app/domain';
import { onScreenshot } from '@/platform/screenshots';

const PERIOD = 30000;
const counters = [
  'session_30_seconds',
  'session_60_seconds',
  'session_90_seconds',
  'session_120_seconds',
] as const;

function useTimeOnListing(id?: number) {
  useEffect(() => {
    if (!id) return;
    const remainingCounters = [...counters];
    const timer = setInterval(() => {
      const type = remainingCounters.shift();
      if (type) increment({ id, type }).catch(noop);
      if (!remainingCounters.length) clearInterval(timer);
    }, PERIOD);
    return () => clearInterval(timer);
  }, [id]);
}

/** Reports the viewing time of a listing to the server, and views and the first screenshot to analytics. */
export function useTrackListingViewAndScreenshots(listing?: ShownListing) {
  const id = listing?.id;
  useTimeOnListing(id);

  const report = useEffectEvent((event: 'view_item' | 'screenshot') => {
    logAdjustEvent(event, { items: [listing] }, { item_ids: [id] });
  });

  useEffect(() => {
    if (!id) return;
    logScreen(`Listing-${id}`, 'Listing Details');
    report('view_item');
  }, [id]);

  useEffect(() => {
    if (listing?.id) ecensGATracker().logViewItem(listing);
  }, [listing]);

  useEffect(() => {
    if (!id) return;
    const stop = onScreenshot(() => {
      stop();
      report('screenshot');
      logUserAction('screenshot');
    });
    return stop;
  }, [id]);
}

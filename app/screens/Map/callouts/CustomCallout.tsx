import { getSize } from '@/ui-kit';
import { ListingCallout } from './ListingCallout';
import { ServiceCallout } from './ServiceCallout';

/**
 * Distance between a callout card and the bottom edge of the map. As low as the map's buttons, so that the
 * card covers them.
 */
const BOTTOM = getSize(100).width;

/** Shows a card for the selected marker, which belongs to either a listing or a service. */
export function CustomCallout() {
  return (
    <>
      <ListingCallout bottom={BOTTOM} />
      <ServiceCallout bottom={BOTTOM} />
    </>
  );
}

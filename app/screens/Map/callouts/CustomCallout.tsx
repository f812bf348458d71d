import { getSize } from '@/ui-kit';
import { ListingCallout } from './ListingCallout';
import { ServiceCallout } from './ServiceCallout';

/** As high as the map's buttons, which the card covers. */
const BOTTOM = getSize(100).width;

/** The card of the marker that was tapped. Each kind knows by itself whether it is shown. */
export function CustomCallout() {
  return (
    <>
      <ListingCallout bottom={BOTTOM} />
      <ServiceCallout bottom={BOTTOM} />
    </>
  );
}

import { ListingCallout } from './ListingCallout';
import { ServiceCallout } from './ServiceCallout';

const BOTTOM = 100;

/** The card of the marker that was tapped. Each kind knows by itself whether it is shown. */
export function CustomCallout() {
  return (
    <>
      <ListingCallout bottom={BOTTOM} />
      <ServiceCallout bottom={BOTTOM} />
    </>
  );
}

import { accounts } from './accounts';
import { bidding } from './bidding';
import { dailyRent } from './dailyRent';
import { info } from './info';
import { ownListings } from './ownListings';
import { parcels } from './parcels';
import { places } from './places';
import { listingQuestions } from './questions';
import { reports } from './reports';
import { search } from './search';
import { users } from './users';

/** One entry a subject; each answers the operations that the contract's file of that subject names. */
export const answers = [
  accounts,
  bidding,
  dailyRent,
  info,
  listingQuestions,
  ownListings,
  parcels,
  places,
  reports,
  search,
  users,
];

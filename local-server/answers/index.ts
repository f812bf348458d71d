import { accounts } from './accounts';
import { adding } from './adding';
import { bidding } from './bidding';
import { campaigns } from './campaigns';
import { chat } from './chat';
import { crm } from './crm';
import { dailyRent } from './dailyRent';
import { homePlans } from './homePlans';
import { identity } from './identity';
import { info } from './info';
import { licenses } from './licenses';
import { licensingRequests } from './licensingRequests';
import { listingRoot } from './listingRoot';
import { loans } from './loans';
import { offices } from './offices';
import { parcels } from './parcels';
import { payments } from './payments';
import { places } from './places';
import { realEstateProjects } from './projects';
import { listingQuestions } from './questions';
import { rentNowPayLater } from './rentNowPayLater';
import { reports } from './reports';
import { propertyRequests } from './requests';
import { search } from './search';
import { users } from './users';
import { verification } from './verification';

/** One entry a subject; each answers the operations that the contract's file of that subject names. */
export const answers = [
  accounts,
  adding,
  bidding,
  campaigns,
  chat,
  crm,
  dailyRent,
  homePlans,
  identity,
  info,
  licenses,
  licensingRequests,
  listingQuestions,
  listingRoot,
  loans,
  offices,
  parcels,
  payments,
  places,
  propertyRequests,
  realEstateProjects,
  rentNowPayLater,
  reports,
  search,
  users,
  verification,
];

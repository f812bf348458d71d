import { accounts } from './accounts';
import { adding } from './adding';
import { agreements } from './agreements';
import { appraisal } from './appraisal';
import { bidding } from './bidding';
import { campaigns } from './campaigns';
import { chat } from './chat';
import { construction } from './construction';
import { conveyance } from './conveyance';
import { crm } from './crm';
import { dailyRent } from './dailyRent';
import { districtStats } from './districts';
import { homePlans } from './homePlans';
import { identity } from './identity';
import { info } from './info';
import { licenses } from './licenses';
import { licensingRequests } from './licensingRequests';
import { listingRoot } from './listingRoot';
import { loans } from './loans';
import { offices } from './offices';
import { operatorOffers } from './operatorOffers';
import { parcels } from './parcels';
import { payments } from './payments';
import { photography } from './photography';
import { places } from './places';
import { privateListings } from './privateListings';
import { realEstateProjects } from './projects';
import { listingQuestions } from './questions';
import { rentalContracts } from './rentalContracts';
import { rentNowPayLater } from './rentNowPayLater';
import { reports } from './reports';
import { propertyRequests } from './requests';
import { search } from './search';
import { surveying } from './surveying';
import { users } from './users';
import { verification } from './verification';

/** GraphQL resolvers by topic. Each entry implements the operations of one file in `contract/`. */
export const resolvers = [
  accounts,
  adding,
  agreements,
  appraisal,
  bidding,
  campaigns,
  chat,
  crm,
  construction,
  conveyance,
  dailyRent,
  homePlans,
  districtStats,
  identity,
  info,
  licenses,
  licensingRequests,
  listingQuestions,
  listingRoot,
  loans,
  offices,
  parcels,
  operatorOffers,
  payments,
  photography,
  places,
  privateListings,
  propertyRequests,
  realEstateProjects,
  rentNowPayLater,
  rentalContracts,
  reports,
  search,
  surveying,
  users,
  verification,
];

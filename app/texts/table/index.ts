import { account } from './account';
import { adding } from './adding';
import { agreements } from './agreements';
import { appraisal } from './appraisal';
import { banks } from './banks';
import { bidding } from './bidding';
import { booking } from './booking';
import { calculators } from './calculators';
import { categories } from './categories';
import { chat } from './chat';
import { common } from './common';
import { crm } from './crm';
import { dates } from './dates';
import { districts } from './districts';
import { ejarContracts } from './ejarContracts';
import { errors } from './errors';
import { fees } from './fees';
import { groupHousing } from './groupHousing';
import { homePlans } from './homePlans';
import { landSearch } from './landSearch';
import { licensing } from './licensing';
import { listing } from './listing';
import { listingFields } from './listingFields';
import { loans } from './loans';
import { map } from './map';
import { media } from './media';
import { offices } from './offices';
import { ownListings } from './ownListings';
import { payments } from './payments';
import { permissions } from './permissions';
import { privateListings } from './privateListings';
import { projects } from './projects';
import { promotion } from './promotion';
import { rentNowPayLater } from './rentNowPayLater';
import { requests } from './requests';
import { search } from './search';
import { services } from './services';
import { wallet } from './wallet';

/** All texts, with one file for each subject. No key may be defined in two files. */
export const translations = {
  ...account,
  ...adding,
  ...agreements,
  ...appraisal,
  ...banks,
  ...bidding,
  ...booking,
  ...calculators,
  ...categories,
  ...chat,
  ...common,
  ...crm,
  ...dates,
  ...districts,
  ...ejarContracts,
  ...errors,
  ...fees,
  ...groupHousing,
  ...homePlans,
  ...landSearch,
  ...licensing,
  ...listing,
  ...listingFields,
  ...loans,
  ...map,
  ...media,
  ...offices,
  ...ownListings,
  ...payments,
  ...permissions,
  ...privateListings,
  ...projects,
  ...promotion,
  ...rentNowPayLater,
  ...requests,
  ...search,
  ...services,
  ...wallet,
};

export type TranslationKey = keyof typeof translations;

export { AddingListingLayout } from './AddingListingLayout';
export { addListingRulesSuccessMessage } from './operations';
export { postedMedia } from './postedMedia';

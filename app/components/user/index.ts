export { CallButtonList } from './CallButtonList';
export { PaidSupportButton } from './PaidSupportButton';
export { SupportBadge } from './SupportBadge';
export { signOutToMap } from './signOutToMap';
export { UserImage } from './UserImage';
export { UserRating, useReviewsInfo } from './UserRating';
export { WhatsappIcon } from './WhatsappIcon';

export { CallButtonList } from './CallButtonList';
export { type MenuEntry, OptionsSheet } from './OptionsSheet';
export { PaidSupportButton } from './PaidSupportButton';
export { SupportBadge } from './SupportBadge';
export { signOutToMap } from './signOutToMap';
export { UserImage } from './UserImage';
export { UserRating, useReviewsInfo } from './UserRating';
export { useBlocking } from './useBlocking';
export { WhatsappIcon } from './WhatsappIcon';

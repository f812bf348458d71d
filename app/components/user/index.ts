export { CallButtonList } from './CallButtonList';
export { type MenuEntry, OptionsMenuButton } from './OptionsMenuButton';
export { PaidSupportButton } from './PaidSupportButton';
export { signOutAndOpenMap } from './signOutAndOpenMap';
export { UnreadSupportBadge } from './UnreadSupportBadge';
export { UserImage } from './UserImage';
export { UserRating, useReviewsInfo } from './UserRating';
export { useBlockOrUnblockUserEntry } from './useBlockOrUnblockUserEntry';
export { WhatsappIcon } from './WhatsappIcon';

export { OwnerRentPayLaterButton } from './OwnerRentPayLaterButton';
export { UserRentPayLaterButton } from './UserRentPayLaterButton';

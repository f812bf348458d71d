export { checkVerified } from './checkVerified';
export { IAMLoginScreen, type IdentitySignInParams } from './IAMLoginScreen';
export { showIdentityRequiredDialog } from './showIdentityRequiredDialog';
export { useVerifiedIdentity } from './useVerifiedIdentity';

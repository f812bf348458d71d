export { askForIdentity } from './askForIdentity';
export { checkVerified } from './checkVerified';
export { IAMLoginScreen, type IdentitySettings } from './IAMLoginScreen';
export { useIAMStatus } from './useIAMStatus';

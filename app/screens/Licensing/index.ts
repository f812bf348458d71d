export { LicensingRequestsInfo } from './requests/LicensingRequestsInfo';
export { useFirstLicensingRequests } from './requests/useFirstLicensingRequests';

export { LicensingRequestsInfo } from './requests/LicensingRequestsInfo';
export { useLicensingRequests } from './requests/useLicensingRequests';

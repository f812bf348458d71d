export { Certificates } from './Certificates';
export { SocialIcons } from './SocialIcons';
export { accountLinks, shareLink } from './socialLinks';
export { useVatCertificate } from './useVatCertificate';
export { VersionLine } from './VersionLine';

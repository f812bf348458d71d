export { Certificates } from './Certificates';
export { InstagramIcon } from './InstagramIcon';
export { SocialIcons } from './SocialIcons';
export { accountLinks, type SocialLink, shareLink } from './socialLinks';
export { useVatCertificate } from './useVatCertificate';
export { VersionLine } from './VersionLine';

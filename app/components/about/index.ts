export { AppVersionText } from './AppVersionText';
export { CompanyCertificateButtons } from './CompanyCertificateButtons';
export { InstagramIcon } from './InstagramIcon';
export { SocialIcons } from './SocialIcons';
export { getShareAppMenuItem, getSocialAccountLinks, type SocialLink } from './socialLinks';
export { useOpenVatCertificate } from './useOpenVatCertificate';

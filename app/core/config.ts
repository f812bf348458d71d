import { uuid } from '@/platform/crypto';
import { settings } from './settings';
import { aText } from './shapes';
import { getFromStorage, setInStorage, storageKey } from './storage';

export { deviceInfo, GMS, HMS } from './device';

export type Language = 'ar' | 'en';

export interface MapRegion {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
  zoom?: number;
}

/** Central Riyadh: where the map opens when nothing is remembered. */
export const defaultRegion: MapRegion = {
  latitude: 24.76455582845125,
  longitude: 46.708428115360995,
  latitudeDelta: 0.5746434079684164,
  longitudeDelta: 0.3667949994450055,
  zoom: 10,
};

interface RunState {
  /** When this run began. */
  startedAt: number;
  tokens: { FCMToken: string | null; auth: { current: string | null }; device: string | null };
  map: { lastRegion: MapRegion; lastGeoCode: { lat: number | null; lng: number | null; data: unknown } };
  lang: Language;
  /** Listings whose view the server has already counted in this run. */
  sessionViews: Record<number, boolean>;
}

const runState: RunState = {
  startedAt: Date.now(),
  tokens: { FCMToken: null, auth: { current: null }, device: null },
  map: {
    lastRegion: defaultRegion,
    lastGeoCode: { lat: null, lng: null, data: null },
  },
  lang: 'ar',
  sessionViews: {},
};

const { apiUrl, appUrl, s3Url, assetsUrl } = settings;
const uri = `${apiUrl}/auth-graphql`;

/**
 * The one configuration record. It is changed in place while the app runs, so read its members
 * when they are needed and keep no copies.
 */
export const appConfig = {
  ...runState,

  env: settings.environment,
  openUri: `${apiUrl}/graphql`,
  uri,
  // The token is read at the moment of the call; the server takes it unencoded.
  getUri: (token = runState.tokens.auth.current) => `${uri}?token=${token}`,
  servicesUri: settings.servicesUrl,
  chatUri: settings.chatUrl,
  geocodeTarvikUrl: settings.geocodeUrl,
  stcCoverageUrl: settings.stcCoverageUrl,
  sentryDNS: settings.sentryDsn,

  s3Url,
  s3Images: settings.imagesUrl,
  s3Assets: assetsUrl,
  s3Icons: `${assetsUrl}/icons`,
  s3Chat: `${s3Url}/chats`,
  imageReferer: settings.imageReferer,

  appUrl,
  saTarvikUrl: appUrl,
  dashboardUri: `${appUrl}/offices-management/`,
  agreementUrl: `${appUrl}/${encodeURIComponent('اتفاقية-استخدام-تطبيق-ترفيك')}`,
  googlePlayUrl: settings.googlePlayUrl,
  groupHousingUrl: settings.groupHousingUrl,
  vatUrl: settings.vatUrl,
  snapchatUrl: settings.snapchatUrl,
  twitterUrl: settings.twitterUrl,
  instagramUrl: settings.instagramUrl,
  blogUri: settings.blogUrl,
  paidWhatsappSupport: settings.paidWhatsappSupport,
  dailyBookingAgreementUrl: settings.dailyBookingAgreementUrl,
  bmlRegaUrl: settings.bmlRegaUrl,
  redServiceUrl: settings.redServiceUrl,
  regaHelpUrl: settings.regaHelpUrl,
  // Looked for in error texts, and an empty text would be found in all of them.
  tarvikUnpublishedUrl: settings.tarvikUnpublishedUrl || undefined,
  termsUrl: settings.termsUrl,
  tarvik_fal_license: settings.falLicenseUrl,
  ejar_support_url: settings.ejarSupportUrl,
  rnplOwnerHelpUrl: settings.rnplOwnerHelpUrl,
  rnplUserHelpUrl: settings.rnplUserHelpUrl,
  listingLinkMarker: settings.listingLinkMarker,
  feedAccessCode: settings.feedAccessCode,

  // Folders of the object store, under the names that the server's signed uploads take.
  folders: {
    userImage: 'users',
    officeVerificationFiles: 'verification_files',
    deeds: 'deeds',
    chat: 'chats',
    props: 'props',
    videos: 'videos',
    payments: 'payments',
    crmUpdate: 'crm_updates',
    threeDPlans: 'three_dimensional_plans_users_files',
    attachmentBucket: 'tarvik_attachments_bucket',
  } as const,
};

const deviceTokenKey = storageKey('device_token', aText, '');

/** The device token stays the same for the life of the installation. */
export async function setupConfig() {
  const stored = await getFromStorage(deviceTokenKey);
  const token = stored || uuid();
  appConfig.tokens.device = token;
  if (!stored) setInStorage(deviceTokenKey, token);
}

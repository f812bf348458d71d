import { uuid } from '@/platform/crypto';
import { parseString } from './parsers';
import { settings } from './settings';
import { defineStorageKey, getFromStorage, setInStorage } from './storage';

export { deviceInfo, GMS, HMS } from './device';

export type Language = 'ar' | 'en';

export interface MapRegion {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
  zoom?: number;
}

/** Central Riyadh. The map opens here if no earlier region is stored. */
export const defaultMapRegion: MapRegion = {
  latitude: 24.76455582845125,
  longitude: 46.708428115360995,
  latitudeDelta: 0.5746434079684164,
  longitudeDelta: 0.3667949994450055,
  zoom: 10,
};

interface RunState {
  /** Start time of the app, in milliseconds. */
  startedAt: number;
  tokens: { FCMToken: string | null; auth: { current: string | null }; device: string | null };
  map: { lastRegion: MapRegion; lastGeoCode: { lat: number | null; lng: number | null; data: unknown } };
  lang: Language;
  /** Ids of the listings whose view was already counted since the app started. */
  sessionViews: Record<number, boolean>;
}

const runState: RunState = {
  startedAt: Date.now(),
  tokens: { FCMToken: null, auth: { current: null }, device: null },
  map: {
    lastRegion: defaultMapRegion,
    lastGeoCode: { lat: null, lng: null, data: null },
  },
  lang: 'ar',
  sessionViews: {},
};

const { apiUrl, appUrl, s3Url, assetsUrl } = settings;
const uri = `${apiUrl}/auth-graphql`;

/**
 * The app's configuration. Values such as the language and the tokens change while the app runs: read them
 * when needed instead of copying them.
 */
export const appConfig = {
  ...runState,

  env: settings.environment,
  openUri: `${apiUrl}/graphql`,
  uri,
  // Reads the current token on each call. The server expects the token without URL encoding.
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
  // Must not be empty: the app searches error messages for this URL, and would find an empty text in every
  // message.
  tarvikUnpublishedUrl: settings.tarvikUnpublishedUrl || undefined,
  termsUrl: settings.termsUrl,
  tarvik_fal_license: settings.falLicenseUrl,
  ejar_support_url: settings.ejarSupportUrl,
  rnplOwnerHelpUrl: settings.rnplOwnerHelpUrl,
  rnplUserHelpUrl: settings.rnplUserHelpUrl,
  listingLinkMarker: settings.listingLinkMarker,
  feedAccessCode: settings.feedAccessCode,

  // Upload folders. The values are the names that the server expects when it signs an upload URL.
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

const deviceTokenKey = defineStorageKey('device_token', parseString, '');

/** Loads the device token. The token is created at the first start and kept until the app is uninstalled. */
export async function setupConfig() {
  const stored = await getFromStorage(deviceTokenKey);
  const token = stored || uuid();
  appConfig.tokens.device = token;
  if (!stored) setInStorage(deviceTokenKey, token);
}

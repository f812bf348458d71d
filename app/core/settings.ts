import { defaultOrigin } from '@/platform/origin';

// All settings that depend on the deployment. Without these environment variables, the app connects to the
// local server. In the browser, this is the server that the page comes from. An empty key or URL turns its
// feature off.
//
// Always write `process.env.NAME` in full: the bundler doesn't replace anything else.

const apiUrl = process.env.EXPO_PUBLIC_API_URL ?? defaultOrigin;
const appUrl = process.env.EXPO_PUBLIC_APP_URL ?? `${apiUrl}/site`;
const help = `${appUrl}/help`;

export const settings = {
  // Either "production", "development", or the name of another deployment.
  environment: process.env.EXPO_PUBLIC_ENVIRONMENT ?? 'development',

  // Server URLs, without a slash at the end.
  apiUrl,
  appUrl,
  servicesUrl: process.env.EXPO_PUBLIC_SERVICES_URL ?? `${apiUrl}/services-graphql`,
  chatUrl: process.env.EXPO_PUBLIC_CHAT_URL ?? apiUrl,
  s3Url: process.env.EXPO_PUBLIC_S3_URL ?? `${apiUrl}/s3`,
  imagesUrl: process.env.EXPO_PUBLIC_IMAGES_URL ?? `${apiUrl}/images`,
  assetsUrl: process.env.EXPO_PUBLIC_ASSETS_URL ?? `${apiUrl}/files`,
  geocodeUrl: process.env.EXPO_PUBLIC_GEOCODE_TARVIK_URL ?? `${apiUrl}/geocode`,
  stcCoverageUrl: process.env.EXPO_PUBLIC_STC_COVERAGE_URL ?? `${apiUrl}/stc-coverage`,

  // Constant shared with the server (40 hexadecimal characters), used to compute the "req-hash" header.
  requestConstant: process.env.EXPO_PUBLIC_REQUEST_CONSTANT ?? '6f1d0c4be2a97358c1e04d7fa3b69520d8e7c41b',
  // Values of the "x-api-key" header for the geocoding and the coverage service.
  geocodeKey: process.env.EXPO_PUBLIC_GEOCODE_KEY ?? 'localgeocode0000000000000000000000000000',
  stcCoverageKey: process.env.EXPO_PUBLIC_STC_COVERAGE_KEY ?? 'localcoverage000000000000000000000000000',
  // URL templates of the map tiles, with {z}, {x}, and {y}, and the attribution to show. Without a tile URL,
  // the built-in map is shown.
  streetTiles: process.env.EXPO_PUBLIC_STREET_TILES || undefined,
  satelliteTiles: process.env.EXPO_PUBLIC_SATELLITE_TILES || undefined,
  tilesAttribution: process.env.EXPO_PUBLIC_TILES_ATTRIBUTION || undefined,
  // Host name that the image servers expect in the "Referer" header.
  imageReferer: process.env.EXPO_PUBLIC_IMAGE_REFERER ?? 'localhost',

  // Crash reporting is off if this is empty.
  sentryDsn: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',

  // The support messenger (Intercom) is off unless both the API key and the app id are set.
  intercomApiKey: process.env.EXPO_PUBLIC_INTERCOM_API_KEY ?? '',
  intercomAppId: process.env.EXPO_PUBLIC_INTERCOM_APP_ID ?? '',

  // Tokens for install attribution: one for the app, and one for each event.
  adjustAppToken: process.env.EXPO_PUBLIC_ADJUST_APP_TOKEN ?? 'k3hq7zr1m9tb',
  eventCodes: {
    apply_search: 'q4mzk8',
    login: 't2hxr5',
    logout: 'j7cpw3',
    sign_up: 'f5nqe2',
    item_list_impression: 'b8rtm4',
    view_item: 'h3kzs6',
    add_to_wishlist: 'd9gpc7',
    contact_user_initiate: 'w6jmh1',
    contact_user: 'r4xne8',
    screenshot: 'c2vta9',
    add_to_cart: 'm5ysq3',
    begin_checkout: 'p7dkz2',
    payment_success: 'g3rwx6',
    purchase: 'v9tnb4',
    first_user_contact: 'z1kqm7',
  },

  // Partner site to which users can copy a listing. `partnerResultField` is the response field that contains
  // the result. `partnerPassword` is our password there, ten digits.
  partnerCopyUrl: process.env.EXPO_PUBLIC_PARTNER_COPY_URL ?? `${apiUrl}/partner/copy`,
  partnerResultField: process.env.EXPO_PUBLIC_PARTNER_RESULT_FIELD ?? 'result',
  partnerPassword: process.env.EXPO_PUBLIC_PARTNER_PASSWORD ?? '0000000000',

  // Domain of the last page of a card payment. When the bank's page redirects to this domain, the app knows
  // that the payment has ended. Must differ from the client's own domain.
  // The payment gateway also requires an email address of the customer. The app builds this address from the
  // phone number and this domain.
  paymentDomain: process.env.EXPO_PUBLIC_PAYMENT_DOMAIN ?? 'payments.example',

  // The company's bank accounts for wire transfers, and its VAT number.
  wireTransferBanks: {
    ALRAJHI: {
      accountNumber: process.env.EXPO_PUBLIC_ALRAJHI_ACCOUNT ?? '608010000001',
      IBAN: process.env.EXPO_PUBLIC_ALRAJHI_IBAN ?? 'SA7380000000608010000001',
    },
    ALAHLI: {
      accountNumber: process.env.EXPO_PUBLIC_ALAHLI_ACCOUNT ?? '608010000002',
      IBAN: process.env.EXPO_PUBLIC_ALAHLI_IBAN ?? 'SA5810000000608010000002',
    },
    ALINMA: {
      accountNumber: process.env.EXPO_PUBLIC_ALINMA_ACCOUNT ?? '608010000003',
      IBAN: process.env.EXPO_PUBLIC_ALINMA_IBAN ?? 'SA1805000000608010000003',
    },
  },
  firmTaxNumber: process.env.EXPO_PUBLIC_FIRM_TAX_NUMBER ?? '300000000000003',

  // Support contacts and help pages.
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@localhost',
  paidWhatsappSupport: process.env.EXPO_PUBLIC_PAID_WHATSAPP_SUPPORT ?? `${help}/paid-support`,
  regaHelpUrl: process.env.EXPO_PUBLIC_REGA_HELP_URL ?? `${help}/licensed-listings`,
  tarvikUnpublishedUrl: process.env.EXPO_PUBLIC_UNPUBLISHED_HELP_URL ?? `${help}/unpublished-listings`,
  ejarSupportUrl: process.env.EXPO_PUBLIC_EJAR_SUPPORT_URL ?? `${help}/rental-contracts`,
  rnplOwnerHelpUrl: process.env.EXPO_PUBLIC_RNPL_OWNER_HELP_URL ?? `${help}/rent-now-pay-later-owners`,
  rnplUserHelpUrl: process.env.EXPO_PUBLIC_RNPL_USER_HELP_URL ?? `${help}/rent-now-pay-later-tenants`,

  // Site of the document viewer. The viewer has the path "/viewerng/viewer" there.
  documentViewerUrl: process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_URL ?? appUrl,

  // WhatsApp's site for starting a chat from a link, and the mobile operator's site with its list of stores.
  whatsappUrl: process.env.EXPO_PUBLIC_WHATSAPP_URL ?? 'https://wa.me',
  mobileOperatorUrl: process.env.EXPO_PUBLIC_MOBILE_OPERATOR_URL ?? `${appUrl}/mobile-operator`,

  // Listings may link to 3D tours on this domain only. No tours are allowed if it is empty.
  virtualTourDomain:
    process.env.EXPO_PUBLIC_VIRTUAL_TOUR_DOMAIN ?? defaultOrigin.replace(/^https?:\/\/|:\d+$/g, ''),

  // Part of every listing URL. Scanning a QR code that contains this text opens the listing.
  listingLinkMarker:
    process.env.EXPO_PUBLIC_LISTING_LINK_MARKER ?? `${appUrl.replace(/^https?:\/\//, '')}/ad`,
  // Ten digits. Entering this number in the search adds a button to the map. The button opens the listings
  // that are recommended for this device, with debug info.
  feedAccessCode: process.env.EXPO_PUBLIC_FEED_ACCESS_CODE ?? '',

  // Web pages of the company, the regulator, and the app store.
  blogUrl: process.env.EXPO_PUBLIC_BLOG_URL ?? `${appUrl}/blog`,
  termsUrl: process.env.EXPO_PUBLIC_TERMS_URL ?? `${appUrl}/terms`,
  vatUrl: process.env.EXPO_PUBLIC_VAT_URL ?? `${appUrl}/vat.pdf`,
  dailyBookingAgreementUrl:
    process.env.EXPO_PUBLIC_DAILY_BOOKING_AGREEMENT_URL ?? `${appUrl}/daily-booking-agreement`,
  redServiceUrl: process.env.EXPO_PUBLIC_RED_SERVICE_URL ?? `${appUrl}/development-services`,
  groupHousingUrl: process.env.EXPO_PUBLIC_GROUP_HOUSING_URL ?? `${appUrl}/group-housing`,
  bmlRegaUrl: process.env.EXPO_PUBLIC_BML_REGA_URL ?? `${appUrl}/regulator/registration`,
  falLicenseUrl: process.env.EXPO_PUBLIC_FAL_LICENSE_URL ?? `${appUrl}/regulator/license`,
  // Map site that shows a location given as `q=latitude,longitude`.
  mapsUrl: process.env.EXPO_PUBLIC_MAPS_URL ?? 'https://maps.google.com/',
  googlePlayUrl: process.env.EXPO_PUBLIC_GOOGLE_PLAY_URL ?? `${appUrl}/store`,
  snapchatUrl: process.env.EXPO_PUBLIC_SNAPCHAT_URL ?? `${appUrl}/social/snapchat`,
  twitterUrl: process.env.EXPO_PUBLIC_TWITTER_URL ?? `${appUrl}/social/twitter`,
  instagramUrl: process.env.EXPO_PUBLIC_INSTAGRAM_URL ?? `${appUrl}/social/instagram`,
};

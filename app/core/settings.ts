import { defaultOrigin } from '@/platform/origin';

// Everything that a deployment decides. Without any of these variables the client
// talks to the local server: in the browser the one that served the page. A key or
// a link that is set but empty switches its feature off.
//
// Each variable is read by its whole name: the bundler replaces nothing else.

const apiUrl = process.env.EXPO_PUBLIC_API_URL ?? defaultOrigin;
const appUrl = process.env.EXPO_PUBLIC_APP_URL ?? `${apiUrl}/site`;
const help = `${appUrl}/help`;

export const settings = {
  // "production", "development" or the name of another deployment.
  environment: process.env.EXPO_PUBLIC_ENVIRONMENT ?? 'development',

  // Servers. None of these addresses ends in "/".
  apiUrl,
  appUrl,
  servicesUrl: process.env.EXPO_PUBLIC_SERVICES_URL ?? `${apiUrl}/services-graphql`,
  chatUrl: process.env.EXPO_PUBLIC_CHAT_URL ?? apiUrl,
  s3Url: process.env.EXPO_PUBLIC_S3_URL ?? `${apiUrl}/s3`,
  imagesUrl: process.env.EXPO_PUBLIC_IMAGES_URL ?? `${apiUrl}/images`,
  assetsUrl: process.env.EXPO_PUBLIC_ASSETS_URL ?? `${apiUrl}/files`,
  geocodeUrl: process.env.EXPO_PUBLIC_GEOCODE_TARVIK_URL ?? `${apiUrl}/geocode`,
  stcCoverageUrl: process.env.EXPO_PUBLIC_STC_COVERAGE_URL ?? `${apiUrl}/stc-coverage`,

  // 40 hexadecimal characters that the server holds too: "req-hash" is made with them.
  requestConstant: process.env.EXPO_PUBLIC_REQUEST_CONSTANT ?? '6f1d0c4be2a97358c1e04d7fa3b69520d8e7c41b',
  // The "x-api-key" of the two place services.
  geocodeKey: process.env.EXPO_PUBLIC_GEOCODE_KEY ?? 'localgeocode0000000000000000000000000000',
  stcCoverageKey: process.env.EXPO_PUBLIC_STC_COVERAGE_KEY ?? 'localcoverage000000000000000000000000000',
  // Picture tiles for the maps, with {z}, {x} and {y}, and whom to credit for them. Without
  // an address the map draws its own ground.
  streetTiles: process.env.EXPO_PUBLIC_STREET_TILES || undefined,
  satelliteTiles: process.env.EXPO_PUBLIC_SATELLITE_TILES || undefined,
  tilesAttribution: process.env.EXPO_PUBLIC_TILES_ATTRIBUTION || undefined,
  // The "Referer" that the picture servers expect: a host name.
  imageReferer: process.env.EXPO_PUBLIC_IMAGE_REFERER ?? 'localhost',

  // Crash reports go nowhere without an address.
  sentryDsn: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',

  // The customer-support messenger is off without both.
  intercomApiKey: process.env.EXPO_PUBLIC_INTERCOM_API_KEY ?? '',
  intercomAppId: process.env.EXPO_PUBLIC_INTERCOM_APP_ID ?? '',

  // Install attribution: the app's token, and one for each event.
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

  // The partner site that a listing can be copied to: its copy endpoint, the field
  // of its reply that holds the result, and the password it gave us (ten digits).
  partnerCopyUrl: process.env.EXPO_PUBLIC_PARTNER_COPY_URL ?? `${apiUrl}/partner/copy`,
  partnerResultField: process.env.EXPO_PUBLIC_PARTNER_RESULT_FIELD ?? 'result',
  partnerPassword: process.env.EXPO_PUBLIC_PARTNER_PASSWORD ?? '0000000000',

  // Payments by card end on a page of this domain. It is not the one that serves the client, or the
  // pages of the cards' banks could not be told from the last one.
  paymentDomain: process.env.EXPO_PUBLIC_PAYMENT_DOMAIN ?? 'payments.example',

  // The firm's accounts that take bank transfers, and its VAT number.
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

  // Where a user finds help or writes to us.
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@localhost',
  paidWhatsappSupport: process.env.EXPO_PUBLIC_PAID_WHATSAPP_SUPPORT ?? `${help}/paid-support`,
  regaHelpUrl: process.env.EXPO_PUBLIC_REGA_HELP_URL ?? `${help}/licensed-listings`,
  tarvikUnpublishedUrl: process.env.EXPO_PUBLIC_UNPUBLISHED_HELP_URL ?? `${help}/unpublished-listings`,
  ejarSupportUrl: process.env.EXPO_PUBLIC_EJAR_SUPPORT_URL ?? `${help}/rental-contracts`,
  rnplOwnerHelpUrl: process.env.EXPO_PUBLIC_RNPL_OWNER_HELP_URL ?? `${help}/rent-now-pay-later-owners`,
  rnplUserHelpUrl: process.env.EXPO_PUBLIC_RNPL_USER_HELP_URL ?? `${help}/rent-now-pay-later-tenants`,

  // Shows documents as pages: the site under whose "/viewerng/viewer" it answers.
  documentViewerUrl: process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_URL ?? appUrl,

  // WhatsApp's click-to-chat address, and the mobile operator whose shops are looked up.
  whatsappUrl: process.env.EXPO_PUBLIC_WHATSAPP_URL ?? 'https://wa.me',
  mobileOperatorUrl: process.env.EXPO_PUBLIC_MOBILE_OPERATOR_URL ?? `${appUrl}/mobile-operator`,

  // The domain of the one provider whose 3D tours a listing may link to; none without it.
  virtualTourDomain:
    process.env.EXPO_PUBLIC_VIRTUAL_TOUR_DOMAIN ?? defaultOrigin.replace(/^https?:\/\/|:\d+$/g, ''),

  // What the text of a scanned code contains when it leads to a listing.
  listingLinkMarker:
    process.env.EXPO_PUBLIC_LISTING_LINK_MARKER ?? `${appUrl.replace(/^https?:\/\//, '')}/ad`,
  // Ten digits: searched as a number, they show the feed's button on the map.
  feedAccessCode: process.env.EXPO_PUBLIC_FEED_ACCESS_CODE ?? '',

  // Pages of the maker, the regulator and the store.
  blogUrl: process.env.EXPO_PUBLIC_BLOG_URL ?? `${appUrl}/blog`,
  termsUrl: process.env.EXPO_PUBLIC_TERMS_URL ?? `${appUrl}/terms`,
  vatUrl: process.env.EXPO_PUBLIC_VAT_URL ?? `${appUrl}/vat.pdf`,
  dailyBookingAgreementUrl:
    process.env.EXPO_PUBLIC_DAILY_BOOKING_AGREEMENT_URL ?? `${appUrl}/daily-booking-agreement`,
  redServiceUrl: process.env.EXPO_PUBLIC_RED_SERVICE_URL ?? `${appUrl}/development-services`,
  groupHousingUrl: process.env.EXPO_PUBLIC_GROUP_HOUSING_URL ?? `${appUrl}/group-housing`,
  bmlRegaUrl: process.env.EXPO_PUBLIC_BML_REGA_URL ?? `${appUrl}/regulator/registration`,
  falLicenseUrl: process.env.EXPO_PUBLIC_FAL_LICENSE_URL ?? `${appUrl}/regulator/license`,
  // Shows the place that its query names as `q=latitude,longitude`.
  mapsUrl: process.env.EXPO_PUBLIC_MAPS_URL ?? 'https://maps.google.com/',
  googlePlayUrl: process.env.EXPO_PUBLIC_GOOGLE_PLAY_URL ?? `${appUrl}/store`,
  snapchatUrl: process.env.EXPO_PUBLIC_SNAPCHAT_URL ?? `${appUrl}/social/snapchat`,
  twitterUrl: process.env.EXPO_PUBLIC_TWITTER_URL ?? `${appUrl}/social/twitter`,
  instagramUrl: process.env.EXPO_PUBLIC_INSTAGRAM_URL ?? `${appUrl}/social/instagram`,
};

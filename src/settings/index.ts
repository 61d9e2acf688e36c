import { readSettings } from './readSettings'

/**
 * The address of the sandbox, which by default simulates most of the services below. A phone can't resolve localhost
 * names, so it needs the address of the computer, such as 192.168.1.5:4400.
 */
const sandboxAddress = process.env.EXPO_PUBLIC_SANDBOX
const site =
  sandboxAddress ?? `lorvanta.localhost:${process.env.EXPO_PUBLIC_SANDBOX_PORT ?? '4400'}`
const onSandbox = (name: string, path = '') =>
  `http://${sandboxAddress ? '' : `${name}.`}${site}${path}`

/**
 * Every value that a build can change. The environment variable `EXPO_PUBLIC_NAME` sets the key `NAME` or
 * `PUBLIC_NAME`. Each `process.env.…` must be written in full, because the bundler replaces it by its value.
 */
export const settings = readSettings({
  RELEASE_STAGE: {
    kind: 'stage',
    value: process.env.EXPO_PUBLIC_RELEASE_STAGE,
    fallback: 'staging',
  },
  OWN_WEB_HOST: {
    kind: 'host',
    value: process.env.EXPO_PUBLIC_OWN_WEB_HOST,
    fallback: site,
  },
  PUBLIC_LORVANTA_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_LORVANTA_HOST,
    fallback: onSandbox('www'),
  },
  PUBLIC_CDN_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_CDN_HOST,
    fallback: onSandbox('cdn'),
  },
  PUBLIC_CDN_PREFIX: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_CDN_PREFIX,
    fallback: '/zelvar/image/upload/fl_progressive,fl_lossy,c_fill',
  },
  PUBLIC_DEVTOOLS_API_CDN: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_DEVTOOLS_API_CDN,
    fallback: onSandbox('api', '/devtools'),
  },
  PUBLIC_AB_TEST_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_AB_TEST_HOST,
    fallback: onSandbox('api', '/abtest'),
  },
  PUBLIC_AUTH_API_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_AUTH_API_HOST,
    fallback: onSandbox('api', '/auth'),
  },
  PUBLIC_GRAPHQL_ENDPOINT_V4: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_GRAPHQL_ENDPOINT_V4,
    fallback: onSandbox('api', '/v4/graphql'),
  },
  PUBLIC_GRAPHQL_CDN_ENDPOINT: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_GRAPHQL_CDN_ENDPOINT,
    fallback: onSandbox('cdn', '/graphql'),
  },
  PUBLIC_SOCKET_TED_SERVER_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_SOCKET_TED_SERVER_HOST,
    fallback: onSandbox('api', '/editor'),
  },
  PUBLIC_LORVANTA_TRACKER: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_LORVANTA_TRACKER,
    fallback: onSandbox('api', '/tracker'),
  },
  /** Contains the literal placeholder "${userID}". */
  PUBLIC_LORVANTA_ALIAS_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_LORVANTA_ALIAS_HOST,
    // biome-ignore lint/suspicious/noTemplateCurlyInString: the placeholder is part of the address
    fallback: onSandbox('cdn', '/user/${userID}/alias'),
  },
  PUBLIC_NOTIFICATION_LINKER_SERVICE: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_NOTIFICATION_LINKER_SERVICE,
    fallback: onSandbox('api', '/notification/onesignal/map'),
  },
  PUBLIC_LORVANTA_IFRAMELY: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_LORVANTA_IFRAMELY,
    fallback: onSandbox('api', '/embed'),
  },
  PUBLIC_LORVANTA_IFRAMELY_API_KEY: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_LORVANTA_IFRAMELY_API_KEY,
    fallback: 'sandbox',
  },
  /** The schedule of the ads in videos. By default it is on the host of the component kits' assets. */
  PUBLIC_LORVANTA_VMAP_XML: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_LORVANTA_VMAP_XML || undefined,
    fallback: `${process.env.EXPO_PUBLIC_CDN_HOST ?? onSandbox('cdn')}/dist/lrv-ads/apps-vmap.xml`,
  },
  PUBLIC_LORVANTA_MINISTRY_REPORT: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_LORVANTA_MINISTRY_REPORT,
    fallback: onSandbox('api', '/ministry-report'),
  },
  /** The three pictures of the ministry report. Their URLs differ between the release stages. */
  MINISTRY_REPORT_COVER: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_MINISTRY_REPORT_COVER,
    fallback: onSandbox('cdn', '/image/upload/v1/gedung-rapor.jpg'),
  },
  MINISTRY_REPORT_ABOUT_PICTURE: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_MINISTRY_REPORT_ABOUT_PICTURE,
    fallback: onSandbox('cdn', '/image/upload/v1/kota-rapor.jpg'),
  },
  MINISTRY_REPORT_STORY_BACKGROUND: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_MINISTRY_REPORT_STORY_BACKGROUND,
    fallback: onSandbox('cdn', '/image/upload/v1/latar-rapor.jpg'),
  },
  /** The service for election results. `QUICK_COUNT_STAGING_HOST` replaces it in the stage "staging". */
  QUICK_COUNT_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_QUICK_COUNT_HOST,
    fallback: onSandbox('api', '/quick-count'),
  },
  QUICK_COUNT_STAGING_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_QUICK_COUNT_STAGING_HOST,
    fallback: process.env.EXPO_PUBLIC_QUICK_COUNT_HOST ?? onSandbox('api', '/quick-count-staging'),
  },
  PUBLIC_TNC_SERVER_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_TNC_SERVER_HOST,
    fallback: onSandbox('api', '/tnc'),
  },
  PUBLIC_CLOUDINARY_UPLOAD_URL: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_CLOUDINARY_UPLOAD_URL,
    fallback: onSandbox('api', '/upload/image'),
  },
  PUBLIC_FORM_UPLOAD_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_FORM_UPLOAD_HOST,
    fallback: onSandbox('api', '/upload/form'),
  },
  PUBLIC_BREAKING_NEWS_CATALOGUE_BG: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_BREAKING_NEWS_CATALOGUE_BG,
    fallback: onSandbox('cdn', '/media/breaking-news.jpg'),
  },
  /** The picture on the Instagram card of a story without a picture. */
  INSTAGRAM_STORY_PLACEHOLDER: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_INSTAGRAM_STORY_PLACEHOLDER,
    fallback: onSandbox('cdn', '/image/upload/c_fill,w_720,ar_9:16/v1/placeholder.jpg'),
  },
  PUBLIC_SPECIAL_COLLECTION_TOPIC_ID: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_SPECIAL_COLLECTION_TOPIC_ID,
    fallback: 'topic-istimewa',
  },
  /** "For You" fetches no further page once it has this many entries. The benchmark raises the number. */
  FOR_YOU_ENTRIES: {
    kind: 'count',
    value: process.env.EXPO_PUBLIC_FOR_YOU_ENTRIES,
    fallback: '50',
  },
  PUBLIC_AD_UNIT_ID: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_AD_UNIT_ID,
    fallback: '0',
  },
  PUBLIC_TURNSTILE_SITE_KEY: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_TURNSTILE_SITE_KEY,
    fallback: 'sandbox',
  },
  /** The host from which the captcha page loads the provider's script. */
  CAPTCHA_SCRIPT_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_CAPTCHA_SCRIPT_HOST,
    fallback: onSandbox('api', '/captcha'),
  },
  PUBLIC_GOOGLE_PLAY_LINK: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_GOOGLE_PLAY_LINK,
    fallback: 'https://play.google.com/store/apps/details?id=com.lorvanta.app',
  },
  PUBLIC_IOS_APP_ID: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_IOS_APP_ID,
    fallback: '0',
  },
  /** Opens the app's page in the store. Used in shared messages. */
  APP_INSTALL_LINK: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_APP_INSTALL_LINK,
    fallback: onSandbox('www', '/install'),
  },
  PREMIUM_SITE_URL: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_PREMIUM_SITE_URL,
    fallback: onSandbox('www', '/plus'),
  },
  /** The newsroom's channel in a messenger app. */
  PROMOTION_LINK_URL: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_PROMOTION_LINK_URL,
    fallback: onSandbox('www', '/luar/saluran'),
  },
  /** The host of links that have their target in the parameter `link`. */
  DYNAMIC_LINK_HOST: {
    kind: 'host',
    value: process.env.EXPO_PUBLIC_DYNAMIC_LINK_HOST,
    fallback: 'link.lorvanta.localhost',
  },
  /** The host of links whose target only the attribution service knows. */
  ATTRIBUTION_LINK_HOST: {
    kind: 'host',
    value: process.env.EXPO_PUBLIC_ATTRIBUTION_LINK_HOST,
    fallback: 'get.lorvanta.localhost',
  },
  /** The host of short links to pages of the platform's own site. */
  SHORT_LINK_HOST: {
    kind: 'host',
    value: process.env.EXPO_PUBLIC_SHORT_LINK_HOST,
    fallback: 'lrvn.localhost',
  },
  /** The host of the news embed service. In a story, a link to this host is shown as an embed. */
  NWS_HOST: {
    kind: 'host',
    value: process.env.EXPO_PUBLIC_NWS_HOST,
    fallback: 'nws.localhost',
  },
  /** The host of the video platform's thumbnails. */
  VIDEO_STILLS_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_VIDEO_STILLS_HOST,
    fallback: onSandbox('cdn'),
  },
  /** The host of the video platform's embedded players. */
  VIDEO_PLAYERS_HOST: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_VIDEO_PLAYERS_HOST,
    fallback: 'https://www.youtube.com',
  },
  /** The company's site, with its rules and jobs. */
  COMPANY_SITE_URL: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_COMPANY_SITE_URL,
    fallback: onSandbox('www', '/luar/perusahaan'),
  },
  /** Linked from the notice on the profile of a deactivated account. */
  COMMUNITY_GUIDELINES_URL: {
    kind: 'url',
    value: process.env.EXPO_PUBLIC_COMMUNITY_GUIDELINES_URL,
    fallback: onSandbox('www', '/luar/perusahaan/communityguidelines'),
  },
  COMPANY_NAME: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_COMPANY_NAME,
    fallback: 'PT Lorvanta',
  },
  /** Users with an email address in this domain see additional tools for testing. */
  STAFF_EMAIL_DOMAIN: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_STAFF_EMAIL_DOMAIN,
    fallback: 'staf.lorvanta.example',
  },
  /** The contact for questions about a form that the reader has submitted. */
  PROGRAMME_EMAIL: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_PROGRAMME_EMAIL,
    fallback: 'program@lorvanta.example',
  },
  /** The contact if a verification mail doesn't arrive. */
  SUPPORT_EMAIL_ADDRESS: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_SUPPORT_EMAIL_ADDRESS,
    fallback: 'bantuan@lorvanta.example',
  },
  /** The contact for questions about deleting an account. */
  ACCOUNT_CONTACT_EMAIL_ADDRESS: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_ACCOUNT_CONTACT_EMAIL_ADDRESS,
    fallback: 'akun@lorvanta.example',
  },
  /** The newsroom's contact. */
  NEWSROOM_EMAIL: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_NEWSROOM_EMAIL,
    fallback: 'redaksi@lorvanta.example',
  },
  NEWSROOM_ADDRESS: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_NEWSROOM_ADDRESS,
    fallback: 'Jalan Kabar Baik No. 12, Jakarta Selatan 12345',
  },
  NEWSROOM_PHONE: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_NEWSROOM_PHONE,
    fallback: '(021) 555 0112',
  },
  WHATSAPP_CONTACT_NAME: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_WHATSAPP_CONTACT_NAME,
    fallback: 'Sari',
  },
  WHATSAPP_CONTACT_NUMBER: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_WHATSAPP_CONTACT_NUMBER,
    fallback: '0800 5550 112',
  },
  SOCIAL_MEDIA_HANDLE: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_SOCIAL_MEDIA_HANDLE,
    fallback: '@lorvanta',
  },
  /**
   * Responds with the caller's IP address as plain text. If this is empty, crash reports contain the phone's carrier
   * instead of the IP address.
   */
  IP_LOOKUP_URL: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_IP_LOOKUP_URL,
    fallback: '',
  },
  /** Keys of vendors' services. A service without a key is off. */
  PUBLIC_ONE_SIGNAL_APP_ID: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_ONE_SIGNAL_APP_ID,
    fallback: '',
  },
  CRASH_REPORT_DSN: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_CRASH_REPORT_DSN,
    fallback: '',
  },
  APPSFLYER_DEV_KEY: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_APPSFLYER_DEV_KEY,
    fallback: '',
  },
  GOOGLE_WEB_CLIENT_ID: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID,
    fallback: '',
  },
  FB_APP_ID: { kind: 'text', value: process.env.EXPO_PUBLIC_FB_APP_ID, fallback: '' },
  FB_APP_CLIENT_TOKEN: {
    kind: 'text',
    value: process.env.EXPO_PUBLIC_FB_APP_CLIENT_TOKEN,
    fallback: '',
  },
})

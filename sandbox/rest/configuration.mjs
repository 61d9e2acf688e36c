import { sendJson } from '../http.mjs'

const stages = ['development', 'staging', 'preview', 'production']

/** Flags as the app has them when nobody switched anything: the default interface, no campaigns. */
export const createFlags = () => ({
  'audio-story': true,
  'quick-count-widget': false,
  'ramadhan-time-signal': false,
  'video-story:onboarding': false,
  'video-story:announcement': false,
  promotion_button_banner: false,
  'headline:v2': false,
  'ads:configuration': false,
  'breaking-news-banner': true,
  codepush_internal_server: true,
  'rapor-menteri': true,
  'rapor-menteri-internal': false,
  reimagine: true,
})

export const configurationRoutes = [
  [/^\/devtools\/feature-flags$/, answerFlags],
  [/^\/devtools\/site-whitelist$/, ({ response }) => sendJson(response, whitelist)],
  [/^\/devtools\/url-redirect$/, ({ response }) => sendJson(response, redirects)],
  [/^\/devtools\/app-version\/(staging|production)$/, answerAppVersion],
  [/^\/app-status$/, ({ response }, world) => sendJson(response, world.appStatus)],
  [
    /^\/abtest\/ab-test\/v1\/assign$/,
    ({ response }) => sendJson(response, { data: { buckets: [] } }),
  ],
]

const whitelist = [
  'lorvanta.localhost',
  'youtube.com',
  'instagram.com',
  'dinasgunungapi.example',
].map(siteName => ({ siteName }))

const redirects = [{ from: 'kanal-lama', to: '/channel/news' }]

/** A flag holds one value, or one by stage where a test set it so. */
function answerFlags({ response }, world) {
  const flags = Object.entries(world.flags).map(([name, setting]) => ({
    name,
    value: Object.fromEntries(
      stages.map(stage => [
        stage,
        typeof setting === 'object' ? (setting[stage] ?? false) : setting,
      ]),
    ),
  }))
  sendJson(response, flags)
}

function answerAppVersion({ response, path }) {
  const stage = path.split('/').at(-1)
  const release = { version: '1.0.0', releaseNote: 'Perbaikan kecil dan peningkatan performa.' }
  sendJson(response, { id: `app-version-${stage}`, android: release, ios: release, web: release })
}

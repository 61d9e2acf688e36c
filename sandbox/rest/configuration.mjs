import { sendJson } from '../http.mjs'

const stages = ['development', 'staging', 'preview', 'production']

/** The flags' default values: the default interface, no campaigns. */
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
  [/^\/devtools\/feature-flags$/, serveFlags],
  [/^\/devtools\/site-whitelist$/, ({ response }) => sendJson(response, whitelist)],
  [/^\/devtools\/url-redirect$/, ({ response }) => sendJson(response, redirects)],
  [/^\/devtools\/app-version\/(staging|production)$/, serveAppVersion],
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

/** A flag has one value, or one for each stage if `control/flag` has set it for a stage. */
function serveFlags({ response }, world) {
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

function serveAppVersion({ response, path }) {
  const stage = path.split('/').at(-1)
  const release = { version: '1.0.0', releaseNote: 'Perbaikan kecil dan peningkatan performa.' }
  sendJson(response, { id: `app-version-${stage}`, android: release, ios: release, web: release })
}

/** The flags' names in the configuration service. */
export const FeatureFlagConstant = {
  AUDIO_STORY: 'audio-story',
  QUICK_COUNT_WIDGET: 'quick-count-widget',
  TIME_SIGNAL: 'ramadhan-time-signal',
  VIDEO_STORY_ONBOARDING: 'video-story:onboarding',
  VIDEO_STORY_ANNOUNCEMENT: 'video-story:announcement',
  PROMOTION_BUTTON_BANNER: 'promotion_button_banner',
  HEADLINE_V2: 'headline:v2',
  ADS_CONFIGURATION: 'ads:configuration',
  BREAKING_NEWS_BANNER: 'breaking-news-banner',
  CODEPUSH_INTERNAL_SERVER: 'codepush_internal_server',
  RAPOR_MENTERI: 'rapor-menteri',
  RAPOR_MENTERI_INTERNAL: 'rapor-menteri-internal',
  REIMAGINE: 'reimagine',
} as const

const onByDefault: string[] = [
  FeatureFlagConstant.AUDIO_STORY,
  FeatureFlagConstant.CODEPUSH_INTERNAL_SERVER,
  FeatureFlagConstant.REIMAGINE,
]

/** Every flag with its default value. A flag that isn't listed here is off, even if the service enables it. */
export const registeredFeatures: [name: string, value: boolean][] = Object.values(
  FeatureFlagConstant,
).map(name => [name, onByDefault.includes(name)])

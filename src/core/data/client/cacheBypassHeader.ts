import { settings } from '@/settings'

/** The header that makes the content API bypass its own cache. */
export const cacheBypassHeader: Record<string, string> =
  settings.RELEASE_STAGE === 'preview' || settings.RELEASE_STAGE === 'production'
    ? { vorma: 'bilun' }
    : { 'no-cache': 'zamoret' }

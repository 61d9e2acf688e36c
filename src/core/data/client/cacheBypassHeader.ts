import { settings } from '@/settings'

/** What the content API's own cache takes as the request for a fresh answer. */
export const cacheBypassHeader: Record<string, string> =
  settings.RELEASE_STAGE === 'preview' || settings.RELEASE_STAGE === 'production'
    ? { vorma: 'bilun' }
    : { 'no-cache': 'zamoret' }

import { settings } from '@/settings'

/** A picture of the sandbox; the name before the first "-" says what it shows. */
export const picture = (name: string) => `${settings.PUBLIC_CDN_HOST}/image/upload/v1/${name}.jpg`

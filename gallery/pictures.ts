import { settings } from '@/settings'

/** A picture from the sandbox. The part of the name before the first "-" is the scene that it shows. */
export const picture = (name: string) => `${settings.PUBLIC_CDN_HOST}/image/upload/v1/${name}.jpg`

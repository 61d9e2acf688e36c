import { links } from '@/platform/links'

/** Opens a path of the own site on a screen above the current one, in the interface in use. */
export const openAppPath = (path: string) => links.openURL(`lorvanta:/${path}`)

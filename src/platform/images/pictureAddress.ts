import { settings } from '@/settings'

/**
 * The app always builds picture URLs with https and without a port, but the sandbox uses http and a port. So this
 * replaces the origin of these URLs by that of `PUBLIC_CDN_HOST`.
 */
export const pictureAddress = pictureAddressOn(settings.PUBLIC_CDN_HOST)

export function pictureAddressOn(cdnHost: string) {
  const origin = cdnHost.match(/^(https?:\/\/([^/:]+)(:\d+)?)/)
  if (!origin) return (uri: string) => uri
  const [, real, hostName] = origin
  const built = `https://${hostName}/`
  return (uri: string) => (uri.startsWith(built) ? `${real}/${uri.slice(built.length)}` : uri)
}

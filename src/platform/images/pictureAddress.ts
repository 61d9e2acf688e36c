import { settings } from '@/settings'

/**
 * Addresses of the picture host are always built as https and without a port. The sandbox answers on
 * neither, so they lead back to the host as the settings name it.
 */
export const pictureAddress = pictureAddressOn(settings.PUBLIC_CDN_HOST)

export function pictureAddressOn(cdnHost: string) {
  const origin = cdnHost.match(/^(https?:\/\/([^/:]+)(:\d+)?)/)
  if (!origin) return (uri: string) => uri
  const [, real, hostName] = origin
  const built = `https://${hostName}/`
  return (uri: string) => (uri.startsWith(built) ? `${real}/${uri.slice(built.length)}` : uri)
}

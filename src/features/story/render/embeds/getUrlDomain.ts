/**
 * The host of a URL as a browser would read it, without user and port. For example, "https://youtube.com@contoh.id" has
 * the host "contoh.id", although it looks like a URL of YouTube.
 */
export function extractHostname(url: string) {
  const normalized = url
    .trim()
    .replace(/[\t\n\r]/g, '')
    .replace(/\\/g, '/')
  const [authority] = normalized.replace(/^(https?:\/*|[^/?#]*\/\/)/i, '').split(/[/?#]/, 1)
  const host = authority.slice(authority.lastIndexOf('@') + 1)
  return host.split(':', 1)[0]
}

/** The last two labels of a host, or three if the last two have two letters each, for example "contoh.co.id". */
export function getUrlDomain(url: string) {
  const host = extractHostname(url)
  const labels = host.split('.')
  if (labels.length <= 2) return host
  const isShort = labels.slice(-2).every(label => label.length === 2)
  return labels.slice(isShort ? -3 : -2).join('.')
}

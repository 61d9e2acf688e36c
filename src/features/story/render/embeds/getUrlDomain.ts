/**
 * The host of an address as a browser finds it, without its user and port. Whatever else the address
 * holds to look like another site stays out.
 */
export function extractHostname(url: string) {
  const written = url
    .trim()
    .replace(/[\t\n\r]/g, '')
    .replace(/\\/g, '/')
  const [authority] = written.replace(/^(https?:\/*|[^/?#]*\/\/)/i, '').split(/[/?#]/, 1)
  const host = authority.slice(authority.lastIndexOf('@') + 1)
  return host.split(':', 1)[0]
}

/** The part of a host that somebody registered, such as "contoh.co.id". */
export function getUrlDomain(url: string) {
  const host = extractHostname(url)
  const labels = host.split('.')
  if (labels.length <= 2) return host
  const isShort = labels.slice(-2).every(label => label.length === 2)
  return labels.slice(isShort ? -3 : -2).join('.')
}

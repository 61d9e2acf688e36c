export function safeUrlWithProtocol(url: string): string {
  return /^https?:\/\//.test(url) ? url : `https://${url}`
}

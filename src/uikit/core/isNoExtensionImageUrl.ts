/** Drops the storage prefix and names the format of pictures whose address has none. */
export function isNoExtensionImageUrl(source: string): string {
  const url = source.replace('/zelvar/', '/')
  const last = url.slice(url.lastIndexOf('/') + 1)
  return url.includes('/image/') && last && !last.includes('.') ? `${url}.jpg` : url
}

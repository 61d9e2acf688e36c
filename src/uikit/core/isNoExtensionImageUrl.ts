/** Removes the storage prefix, and adds ".jpg" to a picture's URL without an extension. */
export function isNoExtensionImageUrl(source: string): string {
  const url = source.replace('/zelvar/', '/')
  const last = url.slice(url.lastIndexOf('/') + 1)
  return url.includes('/image/') && last && !last.includes('.') ? `${url}.jpg` : url
}

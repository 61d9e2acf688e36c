/**
 * Removes the folder "zelvar" from a picture's URL. If the URL contains "/image/" and its file name has no extension,
 * ".jpg" is added.
 */
export function isNoExtensionImageUrl(source: string): string {
  const url = source.replace('/zelvar/', '/')
  const last = url.slice(url.lastIndexOf('/') + 1)
  return url.includes('/image/') && last && !last.includes('.') ? `${url}.jpg` : url
}

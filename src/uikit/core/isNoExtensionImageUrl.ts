/** Removes the folder "zelvar" from a picture's URL, and adds ".jpg" if the file name has no extension. */
export function isNoExtensionImageUrl(source: string): string {
  const url = source.replace('/zelvar/', '/')
  const last = url.slice(url.lastIndexOf('/') + 1)
  return url.includes('/image/') && last && !last.includes('.') ? `${url}.jpg` : url
}

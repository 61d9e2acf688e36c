/*
 * Chooses one of an image's addresses and has `toCDN` turn it into a request for a suitable width.
 * An external address takes precedence in `getURL` and `getImageURL`, whereas `getURLV3` ignores
 * it. `getImageURL` returns the address as it stands, without resizing.
 */
import type { Uikit } from '../Uikit'

interface MediaImage {
  public_id?: string | null
  secure_url?: string | null
  url?: string | null
  externalURL?: string | null
}

interface ImageRequest {
  toCDN: Uikit['toCDN']
  type: 'zoom' | 'thumbnail'
  image: MediaImage
  blur?: boolean
  /** Requests a blurred picture with the normal width of its `type`. By default its width is only 32. */
  ignoreBlurResize?: boolean
}

const widths = { zoom: 1024, thumbnail: 640 }

export function getURL(request: ImageRequest): string | null | undefined {
  const { externalURL } = request.image
  return externalURL ? resize(externalURL, request) : getURLV3(request)
}

export function getURLV3(request: ImageRequest): string | null | undefined {
  const source = request.image.secure_url || request.image.url
  // An image without a `public_id` keeps its address unchanged, even if a blur is requested.
  return request.image.public_id && source ? resize(source, request) : source
}

export function getImageURL(image: MediaImage): string | undefined {
  // The final `undefined` replaces a null or empty address.
  return image.externalURL || image.secure_url || image.url || undefined
}

function resize(source: string, { toCDN, type, blur, ignoreBlurResize }: ImageRequest) {
  if (!blur) return toCDN(source, 'best', widths[type])
  if (ignoreBlurResize) return toCDN(source, 'best', widths[type], undefined, 1000)
  return toCDN(source, 'best', 32, undefined, 160)
}

import { settings } from '@/settings'
import type { ParsedImageURL } from './matchNativeURLPattern'

/** Width and height, such as [16, 9]. */
export type AspectRatio = readonly [number, number]

export interface CdnOptions {
  url: string
  urlPattern: ParsedImageURL
  quality?: string
  width?: number
  aspectRatio?: AspectRatio | null
  blur?: number | null
  retainOriginalExtension?: boolean
  retainOriginalDomain?: boolean
}

interface ImageURLParts {
  scheme: string
  subdomain: string
  domain: string
  tld: string
  directory: string
  transformation: string
  version: string | null
  filename: string
  extension: string
}

const defaultTransformation = 'fl_progressive,fl_lossy,c_fill'

/** The image CDN also has the pictures of these hosts, under the same paths. */
const rewriteHosts = [
  'res.cloudinary.com',
  `images.${settings.OWN_WEB_HOST}`,
  `media.${settings.OWN_WEB_HOST}`,
]

/** Builds the URLs of resized or blurred pictures on the image CDN, with its transformation parameters. */
export class CdnPattern {
  readonly scheme: string
  readonly subdomain: string
  readonly domain: string
  readonly tld: string
  readonly directory: string
  readonly transformationString: string

  constructor(prefix: ParsedImageURL) {
    const { scheme, subdomain, domain, tld, directory } = prefix
    if (!scheme || !subdomain || !domain || !tld || !directory) {
      throw new Error('cdnDirectory must be a valid cloudinary file url prefix')
    }
    this.scheme = scheme
    this.subdomain = subdomain
    this.domain = domain
    this.tld = tld
    this.directory = directory
    this.transformationString = prefix.transformationString || defaultTransformation
  }

  convertExtension = (extension?: string | null, retain?: boolean): string => {
    if (retain && extension) return extension
    return extension === 'gif' ? 'gif' : 'webp'
  }

  composeCDNTransformation = (
    quality: string,
    width: number,
    blur?: number | null,
    aspectRatio?: AspectRatio | null,
  ): string => {
    const items = [this.transformationString]
    if (typeof blur === 'number') items.push(`e_blur:${blur}`)
    items.push(`q_auto:${quality}`, `w_${width}`)
    if (aspectRatio) items.push(`ar_${aspectRatio.join(':')}`)
    return items.join(',')
  }

  stringify = (parts: ImageURLParts): string => {
    const host = `${parts.subdomain}.${parts.domain}.${parts.tld}`
    const version = parts.version ? `/v${parts.version}` : ''
    const path = `${parts.directory}/${parts.transformation}${version}`
    return `${parts.scheme}://${host}/image/${path}/${parts.filename}.${parts.extension}`
  }

  toCDN = (options: CdnOptions): string => {
    const { url, urlPattern: source, quality = 'good', width = 640 } = options
    const transformation = () =>
      this.composeCDNTransformation(quality, width, options.blur, options.aspectRatio)

    if (source.domain && source.subdomain && source.directory && source.filename) {
      return this.stringify({
        scheme: this.scheme,
        subdomain: options.retainOriginalDomain ? source.subdomain : this.subdomain,
        domain: options.retainOriginalDomain ? source.domain : this.domain,
        tld: this.tld,
        directory: source.directory,
        transformation: transformation(),
        version: source.version,
        filename: source.filename,
        extension: this.convertExtension(source.extension, options.retainOriginalExtension),
      })
    }
    if (url.includes('/') || !/jpg|jpeg|png|gif/.test(url)) return this.rewriteHost(url)

    const dot = url.lastIndexOf('.')
    return this.stringify({
      scheme: this.scheme,
      subdomain: this.subdomain,
      domain: this.domain,
      tld: this.tld,
      directory: this.directory,
      transformation: transformation(),
      version: null,
      filename: dot < 0 ? url : url.slice(0, dot),
      extension: this.convertExtension(
        dot < 0 ? null : url.slice(dot + 1),
        options.retainOriginalExtension,
      ),
    })
  }

  private rewriteHost(url: string): string {
    const found = rewriteHosts
      .map(host => ({ host, at: url.indexOf(host) }))
      .filter(({ at }) => at >= 0)
      .sort((one, other) => one.at - other.at)[0]
    return found ? url.replace(found.host, `${this.subdomain}.${this.domain}.${this.tld}`) : url
  }
}

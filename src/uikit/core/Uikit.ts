import type { ComponentType, ElementType, ReactNode } from 'react'
import type { GestureResponderEvent, StyleProp, TextStyle } from 'react-native'
import { settings } from '@/settings'
import { type AspectRatio, CdnPattern } from './CdnPattern'
import { isNoExtensionImageUrl } from './isNoExtensionImageUrl'
import { matchNativeURLPattern } from './matchNativeURLPattern'

export interface FontFamily {
  default: string
  serif: string
}

/** The props of the app's `Link` component, which opens `to` and then calls `onPress`. */
export interface KitLinkProps {
  to?: string
  /** The component to render: the kit's `Text` or a touchable area. */
  component?: ElementType
  style?: StyleProp<TextStyle>
  activeOpacity?: number
  disabled?: boolean
  onPress?: (event: GestureResponderEvent) => void
  accessibilityLabel?: string
  children?: ReactNode
}

/**
 * What the kit's components need from the app: the URLs of pictures, the `Link` component and the fonts. Each kit has a
 * subclass with assets of its own.
 */
export class Uikit {
  /** Maps the name of each asset to its file name, which contains a hash. */
  static readonly assetManifest: Readonly<Record<string, string>> = {}

  readonly publicPath: string
  readonly Link: ComponentType<KitLinkProps>
  readonly cdnPattern: CdnPattern
  readonly widgetServerHost: string
  readonly assetsMap: ReadonlyMap<string, string>
  readonly userAgent: string
  readonly fontFamily?: FontFamily
  readonly disableProgressiveImage: boolean

  constructor(
    publicPath: string,
    Link: ComponentType<KitLinkProps>,
    userAgent: string | undefined,
    cdnPrefix: string,
    disableProgressiveImage?: boolean,
    widgetServerHost?: string,
    fontFamily?: FontFamily,
  ) {
    this.publicPath = publicPath
    this.Link = Link
    this.cdnPattern = new CdnPattern(matchNativeURLPattern(cdnPrefix))
    this.widgetServerHost = widgetServerHost || `${settings.PUBLIC_LORVANTA_HOST}/widget/`
    this.assetsMap = new Map(Object.entries((this.constructor as typeof Uikit).assetManifest))
    this.userAgent = userAgent ?? ''
    this.fontFamily = fontFamily
    this.disableProgressiveImage = Boolean(disableProgressiveImage)
  }

  getUrl = (name: string): string => this.publicPath + (this.assetsMap.get(name) ?? 'notfound')

  getStyles = (): string[] =>
    [...this.assetsMap]
      .filter(([name]) => name.endsWith('.css'))
      .map(([, file]) => this.publicPath + file)

  /**
   * Returns the URL of the picture in the given size on the CDN. `source` is a URL or a file name such as
   * "placeholder.jpg". A picture whose URL doesn't have the CDN's format isn't resized. Without `source` the result is
   * an empty text.
   */
  toCDN = (
    source: string | null | undefined,
    quality?: string,
    width?: number,
    aspectRatio?: AspectRatio | null,
    blur?: number | null,
    retainOriginalExtension?: boolean,
    retainOriginalDomain?: boolean,
  ): string => {
    if (!source) return ''
    const url = isNoExtensionImageUrl(source)
    return this.cdnPattern.toCDN({
      url,
      urlPattern: matchNativeURLPattern(url),
      quality,
      width,
      aspectRatio,
      blur,
      retainOriginalExtension,
      retainOriginalDomain,
    })
  }
}

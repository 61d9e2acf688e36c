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

/** What kit links hand the host's link component, which opens `to` and then calls `onPress`. */
export interface KitLinkProps {
  to?: string
  /** Draws the link: the kit's text or a touchable area. */
  component?: ElementType
  style?: StyleProp<TextStyle>
  activeOpacity?: number
  disabled?: boolean
  onPress?: (event: GestureResponderEvent) => void
  accessibilityLabel?: string
  children?: ReactNode
}

/**
 * The one value through which kit components reach their host: pictures, link component, fonts.
 * Each kit generation derives its class, which adds its own picture names.
 */
export class Uikit {
  /** Picture name to the fingerprinted file name. */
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

  /** The address of a picture in the given size. An absent picture gives an empty text. */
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

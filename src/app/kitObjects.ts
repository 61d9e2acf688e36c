import { createElement } from 'react'
import { LegacyNavigationLink } from '@/navigation/LegacyNavigationLink'
import { NavigationLink } from '@/navigation/NavigationLink'
import { settings } from '@/settings'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { Dispatcher } from '@/tracking/Dispatcher'
import { default as FirstKit, type KitLinkProps } from '@/uikit'
import { default as SecondKit } from '@/uikit2'

/** Sends named events, such as `scroll:Home`, between components that aren't parent and child. */
export const dispatcher = new Dispatcher()

/** Both kits render their links with this component. */
function AppLink(props: KitLinkProps) {
  const isReimagined = useFeature().isActive(FeatureFlagConstant.REIMAGINE)
  return createElement(isReimagined ? NavigationLink : LegacyNavigationLink, props)
}

const sharedArguments = [
  AppLink,
  undefined,
  settings.PUBLIC_CDN_HOST + settings.PUBLIC_CDN_PREFIX.replace('/zelvar/', '/'),
  undefined,
  undefined,
  { default: 'Open Sans', serif: 'Lora' },
] as const

export const firstKit = new FirstKit(
  `${settings.PUBLIC_CDN_HOST}/uikit-assets/`,
  ...sharedArguments,
)
export const secondKit = new SecondKit(
  `${settings.PUBLIC_CDN_HOST}/uikit-assets/v3/`,
  ...sharedArguments,
)

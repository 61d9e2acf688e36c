import type { ReactNode } from 'react'
import { TouchableOpacity } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { settings } from '@/settings'
import { NativeUIKit as FirstKit } from '@/uikit/core/NativeUIKit'
import { getTheme as getFirstTheme } from '@/uikit/core/theme/getTheme'
import { ThemeProvider as FirstThemeProvider } from '@/uikit/core/theme/ThemeProvider'
import type { KitLinkProps } from '@/uikit/core/Uikit'
import { UikitProvider as FirstKitProvider } from '@/uikit/core/UikitContext'
import SecondKit, { ThemeProvider, UikitProvider } from '@/uikit2'

const kitArguments = [
  // A link that opens nothing, drawn as the app's links are.
  function GalleryLink({
    component: Component = TouchableOpacity,
    to: _to,
    ...props
  }: KitLinkProps) {
    return <Component {...props} />
  },
  undefined,
  `${settings.PUBLIC_CDN_HOST}/image/upload/fl_progressive,fl_lossy,c_fill`,
  undefined,
  undefined,
  { default: 'Open Sans', serif: 'Lora' },
] as const
const firstKit = new FirstKit(`${settings.PUBLIC_CDN_HOST}/uikit-assets/`, ...kitArguments)
const secondKit = new SecondKit(`${settings.PUBLIC_CDN_HOST}/uikit-assets/v3/`, ...kitArguments)

/** What kit components expect around them: both themes and both kit objects. */
export function GalleryProviders({
  theme,
  children,
}: {
  theme: 'light' | 'dark'
  children: ReactNode
}) {
  return (
    <SafeAreaProvider>
      <ThemeProvider theme={theme}>
        <FirstThemeProvider theme={getFirstTheme(`default-${theme}`)}>
          <UikitProvider value={secondKit}>
            <FirstKitProvider value={firstKit}>{children}</FirstKitProvider>
          </UikitProvider>
        </FirstThemeProvider>
      </ThemeProvider>
    </SafeAreaProvider>
  )
}

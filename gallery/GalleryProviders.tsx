/*
 * Nests a gesture root, the safe area and then, for each kit, a theme and a kit object around the
 * children, so that components of either kit can be rendered side by side. One `theme` value
 * drives both kits: the second takes it as it is, the first gets what `getTheme` returns for it.
 * The bottom sheet and tooltip providers are innermost, so they can read the contexts above them.
 */
import type { ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { firstKit, secondKit } from '@/app/kitObjects'
import { TooltipProvider } from '@/uikit/controls/tooltip/TooltipProvider'
import { getTheme } from '@/uikit/core/theme/getTheme'
import { ThemeProvider } from '@/uikit/core/theme/ThemeProvider'
import { UikitProvider } from '@/uikit/core/UikitContext'
import { BottomSheetProvider, UikitProvider as SecondUikitProvider } from '@/uikit2'
import { ThemeProvider as SecondThemeProvider } from '@/uikit2/primitives/ThemeProvider'

interface Props {
  /**
   * Also completes the first kit's theme name: 'dark' gives `default-dark`.
   */
  theme: 'light' | 'dark'
  children: ReactNode
}

/** The contexts that the components of both kits need. */
export function GalleryProviders({ theme, children }: Props) {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <SecondThemeProvider theme={theme}>
          <ThemeProvider theme={getTheme(`default-${theme}`)}>
            <SecondUikitProvider value={secondKit}>
              <UikitProvider value={firstKit}>
                <BottomSheetProvider>
                  <TooltipProvider>{children}</TooltipProvider>
                </BottomSheetProvider>
              </UikitProvider>
            </SecondUikitProvider>
          </ThemeProvider>
        </SecondThemeProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

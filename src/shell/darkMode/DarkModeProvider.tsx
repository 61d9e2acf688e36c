import { type ReactNode, useEffect, useState } from 'react'
import { getString, setString } from '@/core/data/store'
import { colorScheme } from '@/platform/colorScheme'
import { systemBars } from '@/platform/systemBars'
import { afterInteractions } from '@/shell/afterInteractions'
import { colors, getTheme, ThemeProvider } from '@/uikit'
import { ThemeProvider as SecondThemeProvider } from '@/uikit2'
import { DarkModeContext, type StatusBarStyle, ThemeName, ThemeState } from './DarkModeContext'

const STORAGE_KEY = '@darkmodepreference'

const alwaysLight = [
  'MinistryReport',
  'MinistryReportHome',
  'MinistryReportDetail',
  'MinistryReportMethodology',
  'MinistryReportAbout',
  'MinistryReportContact',
]

/** Stores the reader's choice of light or dark, and provides the resulting theme to both kits. */
export function DarkModeProvider({
  theme,
  children,
}: {
  theme: { light: ThemeName; dark: ThemeName }
  children?: ReactNode
}) {
  const scheme = useColorScheme()
  const [themeState, setThemeState] = useThemeState()
  const [isForcedLight, setIsForcedLight] = useState(false)
  const [overrideStatusBarStyle, overrideStatusBar] = useState<StatusBarStyle | null>(null)

  const mode = themeState === ThemeState.Auto ? (scheme ?? ThemeState.Light) : themeState
  const themeName = isForcedLight ? ThemeName.DefaultLight : theme[mode]
  const themeObject = getTheme(themeName)
  const backgroundColor =
    overrideStatusBarStyle?.backgroundColor ?? colors[themeObject.common.background.primary]
  const style =
    overrideStatusBarStyle?.barStyle ??
    (isForcedLight || themeName === theme.light ? 'dark-content' : 'light-content')

  useEffect(() => systemBars.setStatusBar({ style, backgroundColor }), [style, backgroundColor])

  return (
    <DarkModeContext
      value={{
        colorScheme: scheme,
        themeState,
        setThemeState,
        overrideStatusBar,
        overrideStatusBarStyle,
        setCurrentPageName: name =>
          afterInteractions(() => setIsForcedLight(alwaysLight.includes(name))),
      }}
    >
      <SecondThemeProvider theme={themeName === ThemeName.DefaultDark ? 'dark' : 'light'}>
        <ThemeProvider theme={themeObject}>{children}</ThemeProvider>
      </SecondThemeProvider>
    </DarkModeContext>
  )
}

function useColorScheme() {
  const [scheme, setScheme] = useState(colorScheme.current)
  useEffect(() => colorScheme.onChange(setScheme), [])
  return scheme
}

function useThemeState() {
  const [themeState, setThemeState] = useState(readPreference)
  useEffect(
    () => colorScheme.override(themeState === ThemeState.Auto ? null : themeState),
    [themeState],
  )
  const choose = (chosen: ThemeState) => {
    setThemeState(chosen)
    try {
      setString(STORAGE_KEY, chosen)
    } catch {
      // The choice isn't stored, and applies only until the app is restarted.
    }
  }
  return [themeState, choose] as const
}

function readPreference(): ThemeState {
  const stored = getString(STORAGE_KEY)
  return stored === ThemeState.Dark || stored === ThemeState.Light ? stored : ThemeState.Auto
}

import { useEffect } from 'react'
import { splash } from '@/platform/splash'
import { settings } from '@/settings'
import { ThemeName } from '@/shell/darkMode/DarkModeContext'
import { DarkModeProvider } from '@/shell/darkMode/DarkModeProvider'
import { InvariantView } from '@/shell/InvariantView'
import { Text, UikitProvider, useTheme, View } from '@/uikit'
import { firstKit } from './kitObjects'

/** Replaces the whole app while the services are closed for maintenance. */
export function MaintenanceView() {
  useEffect(() => void splash.hide(), [])
  return (
    <DarkModeProvider theme={{ light: ThemeName.DefaultLight, dark: ThemeName.DefaultDark }}>
      <UikitProvider value={firstKit}>
        <Notice />
      </UikitProvider>
    </DarkModeProvider>
  )
}

function Notice() {
  const { common } = useTheme()
  return (
    <View
      flex={1}
      flexAlignItems="center"
      flexJustifyContent="center"
      paddingX={20}
      backgroundColor={common.background.primary}
    >
      <InvariantView type="maintenance" title="Maaf, kami sedang memperbaiki sistem">
        <Text textAlign="center">
          Terus update di instagram <Text color="cyan">{settings.SOCIAL_MEDIA_HANDLE}</Text>
        </Text>
      </InvariantView>
    </View>
  )
}

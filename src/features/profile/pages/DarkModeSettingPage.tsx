import { use } from 'react'
import { DarkModeContext, ThemeState } from '@/shell/darkMode/DarkModeContext'
import { EventTypes } from '@/tracking/constants'
import { type Tracking, withTracking } from '@/tracking/layer'
import { PageTypes } from '@/tracking/pageAndCardTypes'
import { ListItem, Radio, useTheme, View } from '@/uikit'

const rows = [
  { title: 'Aktif', choice: ThemeState.Dark, event: EventTypes.CLICK_TURN_ON_DARK_MODE },
  { title: 'Nonaktif', choice: ThemeState.Light, event: EventTypes.CLICK_TURN_OFF_DARK_MODE },
  {
    title: 'Mengikuti Sistem',
    choice: ThemeState.Auto,
    event: EventTypes.CLICK_BASED_ON_DEVICE_SYSTEM,
  },
]

function DarkModeSettingPage({ tracking }: { tracking: Tracking }) {
  const { themeState, setThemeState } = use(DarkModeContext)
  const { common } = useTheme()
  return (
    <View flex={1} backgroundColor={common.background.primary} qaTag={`theme-${themeState}`}>
      {rows.map(({ title, choice, event }) => (
        <ListItem
          key={choice}
          data={{ title }}
          leftAddon={<Radio selected={choice === themeState} qaTag={title} />}
          onPress={() => {
            setThemeState(choice)
            tracking.trackEvent({ name: event })
          }}
        />
      ))}
    </View>
  )
}

export default withTracking(
  DarkModeSettingPage,
  { page: PageTypes.DARKMODE_SETTINGS },
  { dispatchOnMount: true },
)

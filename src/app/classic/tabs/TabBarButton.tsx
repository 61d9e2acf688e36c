import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs'
import { use } from 'react'
import { type GestureResponderEvent, Pressable } from 'react-native'
import { CollectionIconContext } from '@/navigation/CollectionIconContext'
import { useNewestStoryIcon } from '@/navigation/NewestStoryIconContext'
import { useTranslation } from '@/shell/texts'
import { CardTypes } from '@/tracking/constants'
import { useDispatcher } from '@/tracking/Dispatcher'
import { useTracking } from '@/tracking/layer'
import { eventClickBottomNav, getLabelText } from './tabs'

interface Props
  extends Pick<BottomTabBarButtonProps, 'children' | 'onPress' | 'testID' | 'aria-label'> {
  screenName: string
  currentScreenName: string
}

/** Opens the tab. If it is already open, a press scrolls its page to the top. */
export function TabBarButton(props: Props) {
  const { screenName, currentScreenName, onPress, children, testID, 'aria-label': label } = props
  const { t } = useTranslation()
  const { trackEvent } = useTracking()
  const dispatcher = useDispatcher()
  const redDot = useRedDot(screenName)

  const track = () => {
    const pressed = eventClickBottomNav[screenName]
    const shown = eventClickBottomNav[currentScreenName]
    if (!pressed || !shown) return
    trackEvent({
      name: pressed.event,
      page: shown.page,
      card: CardTypes.BOTTOM_MENU,
      context: { menu_name: getLabelText(screenName, t), ...redDot },
    })
  }

  const press = (event: GestureResponderEvent) => {
    track()
    if (screenName !== currentScreenName) {
      onPress?.(event)
      return
    }
    if (screenName === 'Home') dispatcher.dispatch('backToUnifierFeed')
    dispatcher.dispatch(`scroll:${screenName}`)
  }

  return (
    <Pressable
      role="tab"
      aria-selected={screenName === currentScreenName}
      aria-label={label}
      testID={testID}
      onPress={press}
      style={{ flex: 1, alignItems: 'center', justifyContent: 'center', marginTop: 6 }}
    >
      {children}
    </Pressable>
  )
}

/** The tracking events of these two tabs say whether the tab had a badge. */
function useRedDot(screenName: string) {
  const { anyNewestStory } = useNewestStoryIcon()
  const { anyNewCollection } = use(CollectionIconContext)
  if (screenName === 'Newest') return { red_dot: anyNewestStory ? 'yes' : 'no' }
  if (screenName === 'CollectionCatalogue') return { red_dot: anyNewCollection ? 'yes' : 'no' }
  return {}
}

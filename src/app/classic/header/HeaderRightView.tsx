/*
 * Shows the right part of the header, which depends on the header's `type`. Types with a fixed
 * button are handled first and ignore the slug. Everything else goes to `HeaderRecordButton` if
 * there is a slug, and stays empty otherwise. The handlers here send their tracking event before
 * they navigate.
 */
import { useIsFocused } from '@react-navigation/native'
import { use } from 'react'
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { NotificationIcon } from '@/features/notifications/classic/NotificationIcon'
import { NotificationHandler } from '@/features/notifications/NotificationHandler'
import { MenuContext } from '@/navigation/MenuContext'
import { paramsOf, RouteActions } from '@/navigation/routes'
import { settings } from '@/settings'
import { CardNames, CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Icon, LabelLink, Text } from '@/uikit'
import { EditorAutoSaveStatus, PrePublishButtons } from '../../writingHeaders'
import { getWelcomeContext } from './HeaderBackView'
import { HeaderButton, touchMargin } from './HeaderButton'
import { HeaderRecordButton } from './HeaderRecordButton'
import { HeaderShareButton } from './HeaderShareButton'
import type { HeaderPartProps } from './headerProps'

interface Props extends HeaderPartProps {
  /**
   * Passed on only with the other props to `HeaderRecordButton`. The buttons that are built here
   * don't use it.
   */
  style?: StyleProp<ViewStyle>
}

const AUDIO_TITLE =
  'Audio Story lorvanta | Kumpulan berita dan konten yang bisa kamu dengar setiap hari, kapan pun, dan di mana pun. Dirangkum oleh AI dan ditinjau oleh Tim Redaksi lorvanta.'

/**
 * Only the focused screen mounts its button, so covered screens in the stack keep no queries or
 * share sheets alive for their headers.
 */
export function HeaderRightView(props: Props) {
  return (
    useIsFocused() && (
      <View testID="wrapper-header-right-button" accessibilityLabel="wrapper-header-right-button">
        <RightSide {...props} />
      </View>
    )
  )
}

/**
 * A new type with a fixed button needs a case here. A new type that depends on a record needs one
 * in `HeaderRecordButton`, which shows nothing for types that it doesn't know.
 */
function RightSide(props: Props) {
  const { type, slug, route } = props
  switch (type) {
    case 'HOME':
      return <NotificationBell {...props} />
    case 'WELCOME_SCREEN':
      return <SkipButton {...props} />
    case 'PRE_PUBLISH_STORY':
      return <PrePublishButtons />
    case 'EDITOR_CHANNEL':
    case 'EDITOR_TOPIC':
    case 'EDITOR_MARK_AS':
    case 'EDITOR_SUMMARY_SOCIAL':
      return <EditorAutoSaveStatus />
    case 'HEADER_MANAGEMENT':
      return <SavingIndicator />
    case 'NOTIFICATION':
      return <NotificationSettings />
    case 'VIDEO': {
      const tab = paramsOf(route).tab
      // The tab comes from the route and may be absent or not be a string. It then counts as
      // 'all', so the event always names a tab.
      const context = { tab: typeof tab === 'string' ? tab : 'all' }
      const trackingContext = { page: PageTypes.VIDEO_STORY_CATALOGUE, context }
      return (
        <HeaderShareButton
          shareSlug="video-story"
          title="Video Story"
          trackingContext={trackingContext}
        />
      )
    }
    // `type` does more than describe the content: `HeaderShareButton` recognizes the audio types
    // by it and sets `urlShareSpace` for them.
    case 'AUDIO_STORY':
      return (
        <HeaderShareButton
          shareSlug="audio-story"
          type="AUDIO_STORY_LIST"
          title={AUDIO_TITLE}
          message={`Dengarkan selengkapnya di lorvanta! ${settings.APP_INSTALL_LINK}`}
          trackingContext={{ page: PageTypes.AUDIO }}
        />
      )
    case 'KABAR_DAERAH':
      return (
        <HeaderShareButton
          shareSlug="kabar-daerah"
          title="Kabar Daerah"
          trackingContext={{ page: PageTypes.KABAR_DAERAH }}
        />
      )
    default:
      // An empty slug counts as none, so `HeaderRecordButton` never starts a query without a key.
      return slug ? <HeaderRecordButton {...props} slug={slug} /> : null
  }
}

/**
 * `NotificationHandler` supplies the count through its render function, so the bell and the event
 * of a press use the same number.
 */
function NotificationBell({ navigation }: Props) {
  const { trackEvent } = useTracking({ page: PageTypes.HOME })
  return (
    <NotificationHandler>
      {({ all }) => {
        const open = () => {
          // With three notifications this is `{ red_dot: true, badge_number: 3 }`, and with none
          // `{ red_dot: false, badge_number: 0 }`.
          const context = { red_dot: all > 0, badge_number: all }
          trackEvent({ name: EventTypes.CLICK_NOTIFICATION, context })
          navigation.dispatch(RouteActions.push('Notification'))
        }
        return (
          <HeaderButton name="nb-notification" onPress={open}>
            <NotificationIcon counter={all} />
          </HeaderButton>
        )
      }}
    </NotificationHandler>
  )
}

function SkipButton({ route, navigation }: Props) {
  const { trackEvent } = useTracking({ page: PageTypes.WELCOME_SCREEN, card: CardTypes.HEADER })
  const skip = () => {
    trackEvent({ name: EventTypes.CLICK_SKIP, context: getWelcomeContext(route) })
    // Replaces the whole history instead of adding a screen. With a push, the back button would
    // lead the reader from the tabs to the welcome pages again.
    navigation.reset({ routes: [{ name: 'Tab' }] })
  }
  return (
    <HeaderButton name="btn-skip" onPress={skip}>
      <Text colorScheme="secondary" size="small">
        Lewati
      </Text>
    </HeaderButton>
  )
}

/**
 * The state comes from `MenuContext`, because the header and the page that saves are separate
 * components. The spinner needs a provider of that context above the header.
 */
const SavingIndicator = () =>
  use(MenuContext).loading && <ActivityIndicator size="small" color="#00A5AF" />

function NotificationSettings() {
  const { trackEvent } = useTracking({ page: PageTypes.NOTIFICATIONS, card: CardTypes.HEADER })
  const { data } = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  // The settings belong to an account, so the link is missing as long as no current user is known.
  if (!data?.FindCurrentUser) return null
  const context = { card_position: 1, card_name: CardNames.NOTIFICATION_CARD }
  // The link navigates by itself through `to`, so `onClick` only has to track.
  return (
    <LabelLink
      to="/notifications/setting"
      style={touchMargin}
      onClick={() => trackEvent({ name: EventTypes.CLICK_NOTIFICATION_CENTER, context })}
    >
      <Icon name="setting" tintColor="primary" />
    </LabelLink>
  )
}

/*
 * Shows the left part of the header: an arrow back, the home logo or nothing, depending on the
 * header's `type`. For stories, topics and profiles a small component first reads the record from
 * the cache and hands what it finds down as `exitedPage`. `useBack` turns that and the route into
 * the tracking event, and gives the arrows their handlers. Where a press is tracked, the event
 * goes out before the navigation, while the route is still the one that the reader leaves.
 */
import { StackActions, useIsFocused } from '@react-navigation/native'
import { TouchableOpacity, View } from 'react-native'
import { useFindStoryBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import { goToHomeAction } from '@/navigation/goToHomeAction'
import { paramsOf } from '@/navigation/routes'
import { useProfileHandler } from '@/navigation/useProfileHandler'
import { CachedImage } from '@/platform/images'
import { CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useDispatcher } from '@/tracking/Dispatcher'
import { useTracking } from '@/tracking/layer'
import { Icon, useUikit } from '@/uikit'
import { touchMargin } from './HeaderButton'
import type { HeaderPartProps } from './headerProps'

interface Props extends HeaderPartProps {
  /** The navigator's own handler, if there is a screen to go back to. */
  onPress?: () => void
}

/** The tracking event's details about the page that the reader leaves. */
interface ExitedPage {
  /**
   * Ends up as the event's `articleId`, and as its `source` if the route has no `id` parameter and
   * no topic is given.
   */
  storyId?: string
  topicId?: string
  /**
   * Counts only on the `Profile` route, where it decides between the two kinds of profile page.
   */
  isPublisher?: boolean
}

/**
 * The keys are names of routes, not the header's `type`. A route that isn't listed is tracked as
 * the home page. `Profile` is left out because its page depends on the record, so `useBack`
 * handles it separately.
 */
const pageOfRoute: Record<string, string> = {
  Login: PageTypes.LOGIN,
  Trending: PageTypes.TRENDING,
  AudioStory: PageTypes.AUDIO,
  DetailAudioStory: PageTypes.DETAIL_AUDIO,
  DetailStory: PageTypes.DETAIL_STORY,
  DetailChannel: PageTypes.DETAIL_CHANNEL,
  DarkModeSetting: PageTypes.DARKMODE_SETTINGS,
  TopicDetail: PageTypes.DETAIL_TOPIC,
  UserContent: PageTypes.USER_CONTENT,
}

/** `merge` keeps the text that the reader has typed on the search page. */
const backToSearch = StackActions.popTo('Search', undefined, { merge: true })

/**
 * The hook runs on every render, and its result decides whether `LeftSide` is mounted. A screen
 * that loses the focus therefore also drops the cache queries below.
 */
export function HeaderBackView(props: Props) {
  return (
    useIsFocused() && (
      <View testID="wrapper-header-back-button" accessibilityLabel="wrapper-header-back-button">
        <LeftSide {...props} />
      </View>
    )
  )
}

/**
 * The explicit `onPress` and `slug` come after `{...props}`, so they win over the values in the
 * props. In the other order, the navigator's handler could replace the ones for the search pages.
 */
function LeftSide(props: Props) {
  const { type, slug, navigation } = props
  switch (type) {
    case 'CHANNEL_ONBOARDING':
    case 'NEWEST':
    case 'COLLECTION_CATALOGUE':
    case 'MENU':
    case 'INITIAL_PAGE':
      return null
    case 'HOME':
      return <HomeLogo {...props} />
    case 'WELCOME_SCREEN':
      return <WelcomeBack {...props} />
    // Both search pages have a fixed destination, so they ignore the navigator's handler. The
    // arrow works here even if that handler is undefined.
    case 'SEARCH':
      return <PlainBack {...props} onPress={() => navigation.dispatch(goToHomeAction)} />
    case 'SEARCH_RESULT':
      return <PlainBack {...props} onPress={() => navigation.dispatch(backToSearch)} />
    case 'CAMPAIGN_LEADERBOARD':
      return <CampaignBack {...props} />
    // These three need a slug for their query. Without one they show no arrow, and they don't fall
    // through to the plain one of `default` either.
    case 'PROFILE':
      return slug && <ProfileBack {...props} slug={slug} />
    case 'DETAIL_STORY':
      return slug && <StoryBack {...props} slug={slug} />
    case 'TOPIC':
      return slug && <TopicBack {...props} slug={slug} />
    default:
      return <TrackedBack {...props} />
  }
}

/**
 * Builds the handlers that the arrows and the logo share. It is a hook because of `useTracking`,
 * so components must call it on each render, even if they need just one of the handlers.
 */
function useBack({ route, navigation, onPress }: Props) {
  const { trackEvent } = useTracking({ card: CardTypes.HEADER })
  const track = ({ storyId, topicId, isPublisher }: ExitedPage = {}) => {
    const params = paramsOf(route)
    const profilePage = isPublisher ? PageTypes.MEDIA_PROFILE : PageTypes.USER_PROFILE
    // An `id` in the route's parameters wins over the ids from the record. With `{ id: '7' }` and
    // a story '9', `source` is '7' while `articleId` is '9'. Without the parameter, `source` is
    // '9' too. If nothing is known, `context` stays empty instead of holding an undefined
    // `source`.
    const source = 'id' in params ? params.id : (topicId ?? storyId)
    trackEvent({
      name: EventTypes.CLICK_BACK,
      page: route.name === 'Profile' ? profilePage : (pageOfRoute[route.name] ?? PageTypes.HOME),
      articleId: storyId,
      context: source === undefined ? {} : { source },
    })
  }
  const clickBack = (exitedPage?: ExitedPage) => {
    track(exitedPage)
    // Without a screen to go back to there is no handler. The press is then still tracked, but the
    // reader stays on the page.
    onPress?.()
  }
  // Drops all screens above the first one of the stack. It passes no `ExitedPage`, so its event
  // has no `articleId`, and `source` can come only from the route.
  const backToHome = () => {
    track()
    navigation.dispatch(StackActions.popToTop())
  }
  return { trackEvent, clickBack, backToHome }
}

const Arrow = ({ onPress, onLongPress }: { onPress: () => void; onLongPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="btn-back"
    testID="btn-back"
    style={touchMargin}
    onPress={onPress}
    onLongPress={onLongPress}
  >
    <Icon name="arrow-left" tintColor="primary" />
  </TouchableOpacity>
)

function TrackedBack({ exitedPage, ...props }: Props & { exitedPage?: ExitedPage }) {
  const { clickBack, backToHome } = useBack(props)
  // The wrapper function matters: `onPress` passes the touch event as an argument, which
  // `clickBack` would otherwise take for the exited page.
  return <Arrow onPress={() => clickBack(exitedPage)} onLongPress={backToHome} />
}

/**
 * Replaces only the press, which isn't tracked here. The long press is the same as on the other
 * arrows, including its event.
 */
function PlainBack(props: Props & { onPress: () => void }) {
  return <Arrow onPress={props.onPress} onLongPress={useBack(props).backToHome} />
}

/**
 * Sends an event of its own instead of calling `clickBack`, because its `context` has a
 * `card_type` and no `source`.
 */
function CampaignBack(props: Props) {
  const { trackEvent, backToHome } = useBack(props)
  const goBack = () => {
    trackEvent({
      name: EventTypes.CLICK_BACK,
      page: PageTypes.CAMPAIGN_LEADERBOARD,
      context: { card_type: 'header' },
    })
    props.onPress?.()
  }
  return <Arrow onPress={goBack} onLongPress={backToHome} />
}

function WelcomeBack({ route, navigation }: Props) {
  const { trackEvent } = useTracking({ page: PageTypes.WELCOME_SCREEN, card: CardTypes.HEADER })
  const goBack = () => {
    trackEvent({ name: EventTypes.CLICK_BACK, context: getWelcomeContext(route) })
    navigation.goBack()
  }
  // A long press does the same as a press here, so it doesn't jump to the first screen of the
  // stack as the other arrows do.
  return <Arrow onPress={goBack} onLongPress={goBack} />
}

/** The `context` of tracking events, which says which welcome page is visible. */
export function getWelcomeContext({ params }: HeaderPartProps['route']) {
  // Route parameters have no guaranteed type, so anything but a string becomes an empty text and
  // the event keeps its field.
  const shown = paramsOf({ params }).welcomeScreenType
  return { welcome_screen_type: typeof shown === 'string' ? shown : '' }
}

// The page itself has fetched its record. These components only read it from the cache, so that a press never waits
// for a request.

function ProfileBack({ slug, ...props }: Props & { slug: string }) {
  const { publisherData } = useProfileHandler({ slug, fetchPolicy: 'cache-only' })
  return <TrackedBack {...props} exitedPage={{ isPublisher: publisherData !== null }} />
}

function StoryBack({ slug, ...props }: Props & { slug: string }) {
  // If the cache lacks the story, the id is undefined. The arrow still appears and works, and only
  // the event has less detail.
  const { data } = useFindStoryBySlugQuery({ variables: { slug }, fetchPolicy: 'cache-only' })
  return <TrackedBack {...props} exitedPage={{ storyId: data?.FindStoryBySlug?.id }} />
}

function TopicBack({ slug, ...props }: Props & { slug: string }) {
  const { data } = useFindTopicBySlugQuery({ variables: { slug }, fetchPolicy: 'cache-only' })
  return <TrackedBack {...props} exitedPage={{ topicId: data?.FindTopicBySlug?.id }} />
}

/**
 * On the home page the logo takes the place of the arrow. A press doesn't navigate, but asks the
 * feed to scroll through the dispatcher, so the feed needs no reference to the header.
 */
function HomeLogo(props: Props) {
  const { getUrl } = useUikit()
  const dispatcher = useDispatcher()
  const { trackEvent, backToHome } = useBack(props)
  const scrollUp = () => {
    trackEvent({ name: EventTypes.CLICK_LOGO, page: PageTypes.HOME })
    // These events scroll the feed to its top, like a press on the tab that is already open.
    dispatcher.dispatch('backToUnifierFeed')
    dispatcher.dispatch('scroll:Home')
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="header-logo-u"
      testID="header-logo-u"
      style={touchMargin}
      onPress={scrollUp}
      onLongPress={backToHome}
    >
      <CachedImage
        uri={getUrl('assets/icons-mobile/lorvanta-colorful.png')}
        style={{ width: 19.2, height: 24 }}
        contentFit="contain"
      />
    </TouchableOpacity>
  )
}

/*
 * Shows the middle part of the header: a text, a logo, a search bar or the author of a story or
 * profile. `Title` chooses by the header's `type`, and the titles that depend on a record have
 * components of their own, so that each query runs only for its page. While such a record is
 * missing, the place stays empty instead of showing a logo that would soon be replaced. Types
 * without a case get a fixed text or, failing that, the app's logo.
 */
import { useIsFocused } from '@react-navigation/native'
import { TouchableOpacity } from 'react-native'
import { useFindProfileBySlugQuery } from '@/core/records/FindProfileBySlugQuery'
import { useFindStorySimpleBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import { useFindChannelBySlugQuery } from '@/features/channels/operations/FindChannelBySlugQuery'
import { useFindCollectionBySlugQuery } from '@/features/premium/operations/FindCollectionBySlugQuery'
import { useCategoryTopic } from '@/features/premium/useCategoryTopic'
import { AuthorHeaderView } from '@/navigation/AuthorHeaderView'
import { goToHomeAction } from '@/navigation/goToHomeAction'
import { paramsOf } from '@/navigation/routes'
import { CachedImage } from '@/platform/images'
import { useTranslation } from '@/shell/texts'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Text, useTheme, useUikit, View } from '@/uikit'
import { getSimpleTitleTypeMap } from './getSimpleTitleTypeMap'
import { HeaderSearchBar } from './HeaderSearchBar'
import type { HeaderPartProps } from './headerProps'

interface Props extends HeaderPartProps {
  /**
   * Makes a press on the app's logo do nothing. The other titles ignore it.
   */
  disableClickLogo?: boolean
}

/** Only the focused screen renders its title, so that the others send no queries. */
export function HeaderTitleView(props: Props) {
  return useIsFocused() && <Title {...props} />
}

/**
 * The order of precedence is the cases below, then the map of simple titles, then the logo. A type
 * that has a case here never reaches the map.
 */
function Title(props: Props) {
  const { type, slug, navigation, route } = props
  const { t } = useTranslation()
  switch (type) {
    case 'INITIAL_PAGE':
    case 'PRE_PUBLISH_STORY':
      return null
    case 'HOME':
      // On the home page the bar only looks like a text field. Focusing it opens the search page,
      // where the reader really types.
      return (
        <HeaderSearchBar
          navigation={navigation}
          route={route}
          disabled
          onFocus={() => navigation.navigate('Search')}
        />
      )
    case 'SEARCH':
    case 'FIND_RESULT':
    case 'SEARCH_RESULT':
      return <HeaderSearchBar navigation={navigation} route={route} />
    // Here and for the email page, a title from the route wins over the translated default, so
    // that one page can serve several purposes.
    case 'CREATE_PASSWORD':
      return (
        <TextTitle>{getOwnTitle(route) ?? t('common:create-password', 'Buat Password')}</TextTitle>
      )
    case 'VERIFY_EMAIL':
      return (
        <TextTitle>{getOwnTitle(route) ?? t('profile:manage-email', 'Tambah Email')}</TextTitle>
      )
    case 'TOPIC':
      // Gets the slug unchecked, unlike the cases below, because `TopicTitle` skips its query by
      // itself if there is none.
      return <TopicTitle slug={slug} />
    case 'COLLECTION_TOPIC':
      return slug && <CategoryTitle slug={slug} />
    case 'SPECIAL_COLLECTION_CATALOGUE':
      // This catalogue has only two known slugs. Any other one leaves the title empty.
      if (slug === 'pilihan') return <ChosenContentTitle />
      return slug === 'premium' && <TextTitle>{t('common:paid', 'Paid')}</TextTitle>
    case 'COLLECTION':
    case 'COLLECTION_CATALOGUE':
      return <PremiumLogo />
    case 'DETAIL_STORY':
      return slug && <StoryTitle slug={slug} />
    case 'PROFILE':
      return slug && <ProfileTitle slug={slug} />
    case 'CHANNEL':
    case 'VIDEO_CHANNEL':
      // Both types load the same kind of record and differ only in the prefix. A channel named
      // 'Sport' gives 'Sport' for `CHANNEL` and 'Video Story Sport' for `VIDEO_CHANNEL`.
      return slug && <ChannelTitle slug={slug} prefix={type === 'CHANNEL' ? '' : 'Video Story '} />
    case 'REPORT':
      return <ReportTitle contentType={paramsOf(route).type} />
    case 'RUNNING_NEWS_DETAIL':
      return <RunningNewsTitle slug={slug ?? ''} />
    default: {
      // The map is built from `t` on each render, so its titles follow the current language.
      const title = getSimpleTitleTypeMap(t)[type]
      // Only a missing entry leads to the logo. The check is for `undefined`, so an empty title
      // would still count as a title.
      return title === undefined ? <AppLogo {...props} /> : <TextTitle>{title}</TextTitle>
    }
  }
}

/** Some pages set their own title as a parameter of their route. */
function getOwnTitle(route: Props['route']) {
  const title = paramsOf(route).title
  return typeof title === 'string' ? title : undefined
}

/**
 * Takes a plain string rather than any content, because the text also becomes part of the `qaTag`.
 */
const TextTitle = ({ children }: { children: string }) => (
  <View flex={1} flexDirection="row" flexAlignItems="center" flexJustifyContent="center">
    <Text
      fontWeight="medium"
      textAlign="center"
      numberOfLines={2}
      // The header has a fixed height, which is too small for two lines of larger letters. With `maxFontSizeMultiplier`
      // Android would still enlarge the line height.
      allowFontScaling={false}
      style={{ flexShrink: 1 }}
      qaTag={`Header-${children}`}
    >
      {children}
    </Text>
  </View>
)

const ChosenContentTitle = () => (
  <TextTitle>{useTranslation().t('collection:featured-story', 'Konten Pilihan')}</TextTitle>
)

/**
 * The slug 'pilihan' stands for the chosen content and has a translated title, so no topic is
 * requested for it. The hook is still called, with `skip`, because hooks must run in the same
 * order on every render; the early return can only come after it.
 */
function TopicTitle({ slug }: { slug?: string }) {
  const { data } = useFindTopicBySlugQuery({
    variables: { slug: slug ?? '' },
    skip: !slug || slug === 'pilihan',
    context: { persistedQuery: true },
  })
  if (slug === 'pilihan') return <ChosenContentTitle />
  const name = data?.FindTopicBySlug?.name
  return name ? <TextTitle>{name}</TextTitle> : null
}

function CategoryTitle({ slug }: { slug: string }) {
  const name = useCategoryTopic(slug).topic?.name
  return name ? <TextTitle>{name}</TextTitle> : null
}

/**
 * Reads the story from the cache only, so the header adds no request to the page's own. The author
 * appears as soon as the story is there.
 */
function StoryTitle({ slug }: { slug: string }) {
  const { data, loading } = useFindStorySimpleBySlugQuery({
    variables: { slug },
    fetchPolicy: 'cache-only',
  })
  const story = data?.FindStoryBySlug
  if (!story || loading) return null
  return (
    <View flex={1} width="100%" flexDirection="row">
      <AuthorHeaderView
        data={story}
        storyId={story.id}
        isLorvantaPlus={story.collection?.category === 'LORVANTAPLUS'}
      />
    </View>
  )
}

function ProfileTitle({ slug }: { slug: string }) {
  const { data } = useFindProfileBySlugQuery({ variables: { slug } })
  const profile = data?.FindProfileBySlug
  // A premium publisher gets no title here. The check of `__typename` comes first because it
  // narrows the type to the one that has `isPremium`.
  if (!profile || (profile.__typename === 'Publisher' && profile.isPremium)) return null
  // The reader is already on this profile, so the view is told not to link to it.
  return <AuthorHeaderView canNavigate={false} data={profile} />
}

function ChannelTitle({ slug, prefix }: { slug: string; prefix: string }) {
  const { data } = useFindChannelBySlugQuery({
    variables: { slug },
    context: { persistedQuery: true },
  })
  const channel = data?.FindChannelBySlug
  // A channel without a name still gets a title, which is then only the prefix.
  return channel ? <TextTitle>{prefix + (channel.name ?? '')}</TextTitle> : null
}

/**
 * The type comes from the route's parameters, so it is unknown until checked. Without a usable one
 * there is no title.
 */
function ReportTitle({ contentType }: { contentType: unknown }) {
  const { t } = useTranslation()
  if (typeof contentType !== 'string' || !contentType) return null
  // Only these two types have a name of their own. By the default texts, 'comment' gives 'Laporkan
  // Komentar', while 'story' and every unlisted type give 'Laporkan Konten'.
  const names: Record<string, string> = {
    comment: t('common:comment', 'Komentar'),
    user: t('common:user', 'Pengguna'),
  }
  return (
    <TextTitle>
      {t('report:report-content', {
        defaultValue: 'Laporkan {{contentType}}',
        contentType: names[contentType] ?? t('common:story', 'Konten'),
      })}
    </TextTitle>
  )
}

/**
 * Shows a cached title at once and still asks the server, so a title that has changed there
 * replaces the old one while the page is open.
 */
function RunningNewsTitle({ slug }: { slug: string }) {
  const { data } = useFindCollectionBySlugQuery({
    variables: { slug },
    fetchPolicy: 'cache-and-network',
  })
  const collection = data?.FindCollectionBySlug
  return collection ? (
    <Text fontWeight="medium" textAlign="center" numberOfLines={1}>
      {collection.title}
    </Text>
  ) : null
}

/**
 * The logo isn't a button, unlike `AppLogo`, so it has no handler and no tracking.
 */
function PremiumLogo() {
  const { getUrl } = useUikit()
  return (
    <View
      flex={1}
      flexDirection="row"
      flexAlignItems="center"
      flexJustifyContent="center"
      testID="header-lorvantaplus"
    >
      <CachedImage
        uri={getUrl('assets/logos/lorvantaplus-logo-2022.png')}
        style={{ width: 220, height: 36 }}
        contentFit="contain"
        accessibilityLabel="header-lorvantaplus"
      />
    </View>
  )
}

function AppLogo({ disableClickLogo, navigation }: Props) {
  const { getUrl } = useUikit()
  // This is the type of the theme, not the header's `type` from the props. It selects the logo's
  // file: 'dark' for the dark theme and 'light' for any other.
  const { type } = useTheme()
  const { trackEvent } = useTracking({ card: CardTypes.HEADER })
  const goHome = () => {
    // The check comes before the tracking, so a disabled logo sends no event either. It remains a
    // touchable element.
    if (disableClickLogo) return
    trackEvent({ name: EventTypes.CLICK_LOGO })
    navigation.dispatch(goToHomeAction)
  }
  return (
    <View flex={1} flexDirection="row" flexAlignItems="center" flexJustifyContent="center">
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="header-logo-lorvanta"
        testID="header-logo-lorvanta"
        onPress={goHome}
      >
        <CachedImage
          uri={getUrl(`assets/logos/lorvanta-new-${type === 'dark' ? 'dark' : 'light'}.png`)}
          style={{ width: 147, height: 36 }}
          contentFit="contain"
        />
      </TouchableOpacity>
    </View>
  )
}

import { useApolloClient } from '@apollo/client/react'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useRouteParams, useStackNavigation } from '@/navigation/routes'
import { BannerSpacer } from '@/shell/alerts/first'
import { capitalizeText } from '@/shell/sharedUtils/text'
import { PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { TagItem, Tags, View } from '@/uikit'
import { markSectionRead } from '../markSectionRead'
import { NotificationHandler } from '../NotificationHandler'
import {
  convertSectionToTabName,
  getNotificationFilter,
  sectionOfQuery,
} from '../notificationSections'
import { NotificationFeedView } from './feed/NotificationFeedView'

const tabs = [
  { section: 'STORY', query: '' },
  { section: 'ACTIVITY', query: '?tab=activity' },
] as const

export default function NotificationPage() {
  const { trackEvent, Track } = useTracking({ page: PageTypes.NOTIFICATIONS })
  const navigation = useStackNavigation()
  const client = useApolloClient()
  const isFocused = useIsFocused()
  const shown = sectionOfQuery(useRouteParams<'Notification'>().query)
  const filters = getNotificationFilter(shown)

  useEffect(() => {
    if (!isFocused) return
    const context = { tab: convertSectionToTabName(shown) }
    trackEvent({ parent_page: PageTypes.NOTIFICATIONS, context })
  }, [isFocused, shown, trackEvent])

  // Marks the section as read when the reader leaves the page. This is in the cleanup of an effect, because the page
  // can also unmount while it is focused.
  const leave = useEffectEvent(() => markSectionRead(client, { section: shown, filters }))
  useEffect(() => (isFocused ? () => leave() : undefined), [isFocused])

  return (
    <Track>
      <View flex={1}>
        <BannerSpacer />
        <NotificationHandler>
          {(_counts, markRead) => (
            <Tags contentPosition="left" paddingX={12} paddingTop={12} marginBottom={8}>
              {tabs.map(({ section, query }) => (
                <TagItem
                  key={section}
                  title={capitalizeText(convertSectionToTabName(section))}
                  qaTag={`tab-${section.toLowerCase()}${section === shown ? '-selected' : ''}`}
                  variant={section === shown ? 'primary' : 'secondary'}
                  onClick={() => {
                    if (section !== shown) navigation.setParams({ query })
                    markRead(shown, filters, true)
                  }}
                />
              ))}
            </Tags>
          )}
        </NotificationHandler>
        <View flex={1}>
          {/* Remounts for each tab. Otherwise the list would keep the scroll position, the rows and the requests of the
              previous tab. */}
          <NotificationFeedView key={shown} tab={shown} isFocused={isFocused} />
        </View>
      </View>
    </Track>
  )
}

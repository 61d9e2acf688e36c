import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { TouchableOpacity } from 'react-native'
import type { PremiumTopic } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { isStaff } from '@/features/profile/menu/isStaff'
import { useRunningNews } from '@/features/running-news/useRunningNews'
import { RouteActions } from '@/navigation/routes'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Badge, Separator, View } from '@/uikit'
import { useGetAllPinnedPremiumTopics } from './topics/useGetAllPinnedPremiumTopics'

interface Props {
  placement: 'HOME' | 'DETAIL_STORY'
  story?: Parameters<typeof useRunningNews>[0]
}

/**
 * The pinned premium topics as pills. On a story's page they are hidden if the story belongs to a collection, if there
 * is breaking news, or until it is known whether there is any.
 */
export function PinnedPremiumTopicCompartment({ placement, story }: Props) {
  const { collection: news, isFirstLoading } = useRunningNews(story)
  const isHidden = story?.collection?.category || news?.id || isFirstLoading
  return placement === 'DETAIL_STORY' && isHidden ? null : <Pills />
}

function Pills() {
  const navigation = useNavigation()
  const { trackEvent } = useTracking({ card: CardTypes.SUB_NAVBAR })
  const topics = useGetAllPinnedPremiumTopics({
    enableOnActiveRefetch: true,
    fetchPolicy: 'cache-and-network',
  })
  const hasMinistryReport = useHasMinistryReport()
  const pills = [
    ...topics.map((topic, index) => topicPill(topic, index + 1, topics.length)),
    ...(hasMinistryReport ? [ministryReportPill(topics.length + 1)] : []),
  ]

  const [seen] = useState(() => new Set<string>())
  useEffect(() => {
    for (const { key, context } of pills) {
      if (!seen.has(key)) trackEvent({ name: EventTypes.SCROLL_VIEW_MENU, context })
      seen.add(key)
    }
  })

  if (pills.length === 0) return null
  return (
    <View qaTag="pinned-premium-topics">
      <View flexDirection="row" flexWrap="wrap" flexJustifyContent="center" marginX={12}>
        {pills.map(({ key, name, color, click, context, action }) => (
          <TouchableOpacity
            key={key}
            accessibilityRole="link"
            hitSlop={{ top: 6, bottom: 6 }}
            style={{ marginTop: 12, marginRight: 8 }}
            onPress={() => {
              trackEvent({ name: click, context })
              navigation.dispatch(action)
            }}
          >
            <Badge
              text={name}
              // If the topic has no colour, the white text needs this background.
              backgroundColor="gray60"
              customColor={{ background: color }}
              containerStyle={{ borderRadius: 4 }}
            />
          </TouchableOpacity>
        ))}
      </View>
      <Separator marginTop={12} />
    </View>
  )
}

function useHasMinistryReport() {
  const flags = useFeature()
  const reader = useFindCurrentUserQuery().data?.FindCurrentUser
  if (flags.isActive(FeatureFlagConstant.RAPOR_MENTERI)) return true
  return Boolean(
    reader && isStaff(reader) && flags.isActive(FeatureFlagConstant.RAPOR_MENTERI_INTERNAL),
  )
}

const topicPill = (topic: PremiumTopic, position: number, count: number) => ({
  key: topic.id,
  name: topic.name ?? '',
  color: topic.premiumAttributes?.tertiaryColor ?? undefined,
  click: EventTypes.CLICK_PREMIUM_TOPIC,
  context: {
    additional_info: topic.id,
    object_position: position,
    menu_name: topic.name,
    total_menu: count,
  },
  action: RouteActions.push('TopicDetail', { slug: topic.slug }),
})

const ministryReportPill = (position: number) => ({
  key: 'ministry-report',
  name: 'Zudod Ozirozi',
  color: '#b01134',
  click: EventTypes.CLICK_MINISTRY_REPORT,
  context: { object_position: position, card: CardTypes.SUB_NAVBAR },
  action: RouteActions.push('MinistryReport'),
})

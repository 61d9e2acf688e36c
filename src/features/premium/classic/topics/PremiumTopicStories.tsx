import { Fragment, type ReactNode } from 'react'
import type { PremiumTopic, StoryMini } from '@/core/data/types'
import { StoryHelper } from '@/core/records/StoryHelper'
import { useFindStoryFeedByTopicSlugQuery } from '@/features/home/operations/FindStoryFeedByTopicSlugQuery'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { TrackElement } from '@/tracking/impressions/TrackElement'
import { LabelLink, Separator, Text, View } from '@/uikit'

interface Props {
  topic: PremiumTopic
  cardPosition: number
  /**
   * Whether the carousel shows this topic. The other topics have empty rows of the same height, and send no impression
   * events.
   */
  isCurrent: boolean
}

const SIZE = 3

/** The titles of a premium topic's first stories. */
export function PremiumTopicStories({ topic, cardPosition, isCurrent }: Props) {
  const { data, loading } = useFindStoryFeedByTopicSlugQuery({
    variables: { slug: topic.slug ?? '', size: SIZE, cursorType: 'PAGE' },
    errorPolicy: 'ignore',
    context: { persistedQuery: true },
  })
  const stories = data?.FindStoryFeedByTopicSlug?.edges ?? []

  const renderStory = (story: StoryMini, objectIndex: number) => (
    <TrackElement
      story={story}
      cardType={CardTypes.PREMIUM_TOPIC_CARD}
      cardName={CardNames.PREMIUM_TOPIC}
      cardIndex={cardPosition}
      parentObjectIndex={cardPosition}
      objectIndex={objectIndex}
      objectGroupCount={topic.premiumAttributes?.pinnedStories?.length ?? 0}
      additionalInfo={topic.id}
      triggerTrackScrollOnMount
    >
      {({ trackOnNavigate }) => (
        <LabelLink
          to={StoryHelper.getStoryPath(story)}
          onClick={() => trackOnNavigate(EventTypes.CLICK_READ_STORY, 'content')}
        >
          <Row>
            <Text fontWeight="bold" numberOfLines={2}>
              {story.title}
            </Text>
          </Row>
        </LabelLink>
      )}
    </TrackElement>
  )
  const rows = loading
    ? placeholders
    : stories.map((story, index) => ({
        key: story.id,
        row: isCurrent ? renderStory(story, index) : <Row />,
      }))

  return (
    <View backgroundColorScheme="primary" borderRadius={12} marginY={16}>
      {rows.map(({ key, row }, index) => (
        <Fragment key={key}>
          {index > 0 && <Separator />}
          {row}
        </Fragment>
      ))}
    </View>
  )
}

const Row = ({ children }: { children?: ReactNode }) => (
  <View minHeight={73} paddingX={16} paddingY={8} flexJustifyContent="center">
    {children}
  </View>
)

const placeholders = Array.from({ length: SIZE }, (_, index) => ({
  key: String(index),
  row: (
    <Row>
      <Text placeholder>Sedang Memuat</Text>
    </Row>
  ),
}))

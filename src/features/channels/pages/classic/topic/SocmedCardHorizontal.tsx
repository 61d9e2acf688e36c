import { useState } from 'react'
import { FlatList, type ViewToken } from 'react-native'
import type { SocialMediaPost } from '@/core/data/types'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'
import { Heading, View, WidgetSocial } from '@/uikit'

interface Props {
  posts: SocialMediaPost[]
  /** The index of this section in the list. */
  cardPositionIndex: number
  cardWidth?: number
  headingAccentColor?: string
}

/** A horizontal list of a premium topic's Instagram posts. */
export function SocmedCardHorizontal({ posts, cardWidth = 280, ...props }: Props) {
  const { Track, trackEvent } = useTracking({
    card: CardTypes.SOCIAL_MEDIA_CARD,
    context: {
      card_name: CardNames.SOCIAL_MEDIA,
      card_position: props.cardPositionIndex + 1,
      social_media_type: 'instagram',
    },
  })
  // `FlatList` doesn't accept another function after it has mounted. The first post is left out, because
  // `ScrollTracking` sends its event.
  const [onViewableItemsChanged] = useState(() => {
    const seen = new Set<string>()
    return ({ viewableItems: [first] }: { viewableItems: ViewToken<SocialMediaPost>[] }) => {
      if (!first?.index || seen.has(first.key)) return
      seen.add(first.key)
      const context = getPostTrackingContext(first.item, first.index)
      trackEvent({ name: EventTypes.SCROLL_VIEW_SOCIAL_MEDIA, context })
    }
  })

  return (
    <Track>
      <View paddingLeft={12}>
        <Heading hexColor={props.headingAccentColor}>Instagram Feed</Heading>
      </View>
      <ScrollTracking
        id="social-media-widget"
        index={1}
        scrollType={EventTypes.SCROLL_VIEW_SOCIAL_MEDIA}
        context={getPostTrackingContext(posts[0], 0)}
      >
        <FlatList
          horizontal
          data={posts}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={row}
          viewabilityConfig={viewabilityConfig}
          onViewableItemsChanged={onViewableItemsChanged}
          renderItem={({ item: post, index }) => (
            <WidgetSocial
              width={cardWidth}
              imageURL={post.thumbnailImage?.externalURL}
              statistic={{ likeCount: post.likeCount ?? 0, commentCount: post.commentCount ?? 0 }}
              publishedAt={post.publishedAt}
              caption={post.caption}
              postType={post.mediaType?.toLowerCase() ?? 'image'}
              to={post.permalink}
              onClick={() =>
                trackEvent({
                  name: EventTypes.CLICK_SOCIAL_MEDIA,
                  context: getPostTrackingContext(post, index),
                })
              }
            />
          )}
        />
      </ScrollTracking>
    </Track>
  )
}

const getPostTrackingContext = ({ permalink }: SocialMediaPost, index: number) => ({
  object_position: index + 1,
  url_link: permalink,
})

const row = { paddingHorizontal: 12, gap: 12 }
const viewabilityConfig = { itemVisiblePercentThreshold: 75 }

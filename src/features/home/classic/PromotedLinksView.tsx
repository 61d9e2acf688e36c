import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { ScrollView } from 'react-native-gesture-handler'
import { mergingHook } from '@/core/data/queryHooks'
import type { PromotedLink } from '@/core/data/types'
import { links } from '@/platform/links'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { type TrackingPart, useTracking } from '@/tracking/layer'
import { TagItem, View } from '@/uikit'
import FindAllActivePromotedLinksQuery from '../operations/FindAllActivePromotedLinksQuery'
import { getPromotedLinkTarget } from './getPromotedLinkTarget'

const useFindAllActivePromotedLinks = mergingHook(FindAllActivePromotedLinksQuery)

/** A horizontal list of links that the newsroom promotes. */
export function PromotedLinksView({ cardPositionIndex }: { cardPositionIndex: number }) {
  const { data, loading } = useFindAllActivePromotedLinks({ fetchPolicy: 'cache-and-network' })
  const promotedLinks = data?.FindAllActivePromotedLinks ?? []
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {loading && promotedLinks.length === 0 && (
        <TagBox>
          <TagItem placeholder qaTag="promoted-link-loading" title="Sedang Memuat" />
        </TagBox>
      )}
      {promotedLinks.map((promotedLink, objectIndex) => (
        <PromotedTag
          key={promotedLink.id}
          promotedLink={promotedLink}
          objectIndex={objectIndex}
          cardPositionIndex={cardPositionIndex}
        />
      ))}
    </ScrollView>
  )
}

interface TagProps {
  promotedLink: PromotedLink
  objectIndex: number
  cardPositionIndex: number
}

function PromotedTag({ promotedLink, objectIndex, cardPositionIndex }: TagProps) {
  const { id, title, path, type } = promotedLink
  const trackingPart: TrackingPart = {
    card: CardTypes.PROMOTED_LINK_CARD,
    context: {
      card_name: CardNames.PROMOTED_LINK,
      card_position: cardPositionIndex + 1,
      object_position: objectIndex + 1,
      menu_name: title,
      additional_info: id,
    },
  }
  const { trackEvent, Track } = useTracking(trackingPart)
  const press = () => {
    if (type === 'COMMERCIAL' && path) links.openURL(path).catch(() => {})
    trackEvent({ name: EventTypes.CLICK_PROMOTED_LINK })
  }
  return (
    <Track>
      {/* The link's impression event is sent when the row with index 2 of the home page becomes visible. */}
      <ScrollTracking
        id={`promotedLink-${id}-${objectIndex}`}
        index={2}
        scrollType={EventTypes.SCROLL_VIEW_PROMOTED_LINK}
      >
        <TagBox>
          <TagItem
            variant="custom"
            backgroundColor="blueDark"
            textColor="white"
            qaTag={`promoted-link-${objectIndex}`}
            link={getPromotedLinkTarget(promotedLink)}
            title={title ?? ''}
            onClick={press}
          />
        </TagBox>
      </ScrollTracking>
    </Track>
  )
}

const TagBox = ({ children }: { children: ReactNode }) => (
  <View paddingRight={4} paddingBottom={4}>
    {children}
  </View>
)

const styles = StyleSheet.create({
  strip: { paddingTop: 24, paddingBottom: 12 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
  },
})

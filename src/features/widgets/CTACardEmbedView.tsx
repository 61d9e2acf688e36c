import type { StorySimple } from '@/core/data/types'
import { generateStoryTypeFromStoryFragment } from '@/shell/sharedUtils'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { CTACard, getPlaceholderCTACardValue, View } from '@/uikit'
import { convertGqlCTACardDataToCTACardProps } from './convertGqlCTACardDataToCTACardProps'
import { useFindCTACardByIDQuery } from './operations/FindCTACardByIDQuery'

interface Props {
  id: string
  /** The story around the card. */
  story: StorySimple
  /** The layout of the placeholder while the card loads. */
  variant?: string
}

/** An advertised offer inside a story. */
export function CTACardEmbedView({ id, story, variant = 'default' }: Props) {
  const { trackEvent } = useTracking()
  const { data, loading } = useFindCTACardByIDQuery({ variables: { id } })
  const card = data?.FindCTACardByID
  const props = loading
    ? getPlaceholderCTACardValue(variant)
    : card && convertGqlCTACardDataToCTACardProps(card)
  if (!props) return null
  const onClick = () =>
    trackEvent({
      name: EventTypes.CLICK_CTA,
      context: {
        story_id: story.id,
        source: story.id,
        story_type: generateStoryTypeFromStoryFragment(story),
        additional_info: id,
        url_link: card?.buttonAttributes?.url,
      },
    })
  return (
    <View width="100%" flexDirection="column" flexAlignItems="center">
      <CTACard {...props} ctaButton={{ ...props.ctaButton, onClick }} />
    </View>
  )
}

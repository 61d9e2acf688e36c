import type { RenderNodeProps } from '@/document/engine/types'
import { isImageUrl } from '@/shell/sharedUtils'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { LabelLink, Text } from '@/uikit2'
import { getLinkTarget } from '../classic/getLinkTarget'
import { useTextLook } from './StoryText'

interface Props extends Pick<RenderNodeProps, 'attributes' | 'children'> {
  href: string
  /** The words of the link. */
  text: string
}

export function LinkView({ attributes, children, href, text }: Props) {
  const { trackEvent } = useTracking()
  const report = () =>
    trackEvent({
      name: EventTypes.CLICK_HYPERLINK,
      card: CardTypes.BODY_CONTENT,
      // Reports are read under the second name as it is written here.
      context: { hyperlink_url: href, hyprelink_name: text },
    })
  return (
    <LabelLink {...attributes} to={getLinkTarget(href)} onClick={report}>
      <Text {...useTextLook()} color="cyan60">
        {isImageUrl(href) ? `${href}\n` : children}
      </Text>
    </LabelLink>
  )
}

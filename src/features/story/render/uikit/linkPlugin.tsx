import type { ComponentType, ReactNode } from 'react'
import { toAppPath } from '@/core/resolveAddress'
import { getTextFromNode } from '@/document/engine/documentText'
import type { RenderPlugin } from '@/document/engine/types'
import { isImageUrl } from '@/shell/sharedUtils'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { LabelLink, Text } from '@/uikit'
import { useTextFormat } from './createStoryText'

export interface LinkComponentProps {
  /** A path inside the app. Undefined if `toAppPath` rejects the URL, for example because of its scheme. */
  to?: string
  onClick: () => void
  children: ReactNode
}

/** Renders the links in a story's text. A link without a URL isn't rendered, nor are its words. */
export const createLinkPlugin = (
  LinkComponent: ComponentType<LinkComponentProps>,
): RenderPlugin => ({
  renderNode({ node, children }, _editor, next) {
    if (node.type !== 'link') return next()
    const href = node.data.get('href') || node.data.get('url')
    if (typeof href !== 'string') return null
    return (
      <StoryLink LinkComponent={LinkComponent} href={href} text={getTextFromNode(node)}>
        {children}
      </StoryLink>
    )
  },
})

interface LinkProps {
  LinkComponent: ComponentType<LinkComponentProps>
  href: string
  /** The words of the link. */
  text: string
  children: ReactNode
}

function StoryLink({ LinkComponent, href, text, children }: LinkProps) {
  const { trackEvent } = useTracking()
  const trackClick = () =>
    trackEvent({
      name: EventTypes.CLICK_HYPERLINK,
      card: CardTypes.BODY_CONTENT,
      // The analytics service expects the misspelt name `hyprelink_name`.
      context: { hyperlink_url: href, hyprelink_name: text },
    })
  return (
    <LinkComponent to={toAppPath(href)} onClick={trackClick}>
      {isImageUrl(href) ? `${href}\n` : children}
    </LinkComponent>
  )
}

const ClassicLink = ({ children, ...link }: LinkComponentProps) => (
  <LabelLink text {...link}>
    <Text {...useTextFormat()} color="cyanDark">
      {children}
    </Text>
  </LabelLink>
)

export const linkPlugin = createLinkPlugin(ClassicLink)

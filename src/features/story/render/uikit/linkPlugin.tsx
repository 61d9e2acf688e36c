import type { ComponentType, ReactNode } from 'react'
import { toAppPath } from '@/core/resolveAddress'
import { getTextFromNode } from '@/document/engine/documentText'
import type { RenderPlugin } from '@/document/engine/types'
import { isImageUrl } from '@/shell/sharedUtils'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { LabelLink, Text } from '@/uikit'
import { useTextLook } from './createStoryText'

export interface LinkLookProps {
  /** A path inside the app. Undefined if the URL leads nowhere. */
  to?: string
  onClick: () => void
  children: ReactNode
}

/** Renders the links in a story's text. A link without a URL isn't rendered, nor are its words. */
export const createLinkPlugin = (LinkLook: ComponentType<LinkLookProps>): RenderPlugin => ({
  renderNode({ node, children }, _editor, next) {
    if (node.type !== 'link') return next()
    const href = node.data.get('href') || node.data.get('url')
    if (typeof href !== 'string') return null
    return (
      <StoryLink LinkLook={LinkLook} href={href} text={getTextFromNode(node)}>
        {children}
      </StoryLink>
    )
  },
})

interface LinkProps {
  LinkLook: ComponentType<LinkLookProps>
  href: string
  /** The words of the link. */
  text: string
  children: ReactNode
}

function StoryLink({ LinkLook, href, text, children }: LinkProps) {
  const { trackEvent } = useTracking()
  const report = () =>
    trackEvent({
      name: EventTypes.CLICK_HYPERLINK,
      card: CardTypes.BODY_CONTENT,
      // The analytics service expects this misspelt name.
      context: { hyperlink_url: href, hyprelink_name: text },
    })
  return (
    <LinkLook to={toAppPath(href)} onClick={report}>
      {isImageUrl(href) ? `${href}\n` : children}
    </LinkLook>
  )
}

const ClassicLink = ({ children, ...link }: LinkLookProps) => (
  <LabelLink text {...link}>
    <Text {...useTextLook()} color="cyanDark">
      {children}
    </Text>
  </LabelLink>
)

export const linkPlugin = createLinkPlugin(ClassicLink)

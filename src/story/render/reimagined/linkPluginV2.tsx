import { getTextFromNode } from '@/document/engine/documentText'
import type { RenderPlugin } from '@/document/engine/types'
import { LinkView } from './LinkView'

export const linkPluginV2: RenderPlugin = {
  renderNode({ attributes, node, children }, _editor, next) {
    if (node.type !== 'link') return next()
    const href = node.data.get('href') || node.data.get('url')
    if (typeof href !== 'string') return null
    return (
      <LinkView attributes={attributes} href={href} text={getTextFromNode(node)}>
        {children}
      </LinkView>
    )
  },
}

import { loadDocument, parseDocument } from '@/document/engine/loadDocument'
import { renderDocument } from '@/document/engine/renderDocument'
import type { RenderPlugin, StoredDocument } from '@/document/engine/types'
import { Text } from '../../core/primitives/Text'
import type { TextSize } from '../../core/primitives/textStyleMaps'
import { useTheme } from '../../core/theme/ThemeProvider'
import { CommentParagraphRenderer } from './CommentParagraphRenderer'
import type { CommentActionHandler } from './CommentUrlLink'

interface Props {
  /** The stored document or its JSON text. */
  value?: string | StoredDocument | null
  /** The text size of the notice that replaces an unreadable comment. */
  textSize?: TextSize
  /** Called with "CLICK_URL" and a map with the link's "URL" when a link to the platform's website is pressed. */
  actionHandler?: CommentActionHandler
  /** Plugins that run before the kit's own. */
  commentRendererPlugin?: readonly RenderPlugin[]
}

/** The text of a comment. */
export function CommentRenderer(props: Props) {
  const { value, textSize, actionHandler, commentRendererPlugin = [] } = props
  const theme = useTheme()
  if (!value && value !== '') return null

  const stored = typeof value === 'string' ? parseDocument(value) : value
  if (!stored) {
    return (
      <Text italic colorScheme="secondary" size={textSize ?? 'small'} qaTag="deleted-comment">
        Komentar dihapus
      </Text>
    )
  }
  const defaultPlugin: RenderPlugin = {
    renderNode: CommentParagraphRenderer(theme, actionHandler),
    renderText: ({ attributes, children }) => (
      <Text {...attributes} color={theme.comment.text.content}>
        {children}
      </Text>
    ),
  }
  return renderDocument(loadDocument(stored), [...commentRendererPlugin, defaultPlugin])
}

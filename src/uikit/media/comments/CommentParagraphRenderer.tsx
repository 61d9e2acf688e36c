import type { ReactNode } from 'react'
import { ElementType } from '@/document/ElementType'
import type { RenderPlugin } from '@/document/engine/types'
import { Text } from '../../core/primitives/Text'
import { fontLineHeight } from '../../core/primitives/textStyleMaps'
import { View } from '../../core/primitives/View'
import type { Theme } from '../../core/theme/createTheme'
import { CommentMentionLink } from './CommentMentionLink'
import { type CommentActionHandler, CommentUrlLink } from './CommentUrlLink'

/** Renders the paragraphs of a comment with their mentions and links. */
export const CommentParagraphRenderer =
  (theme: Theme, actionHandler?: CommentActionHandler): NonNullable<RenderPlugin['renderNode']> =>
  ({ attributes, node, children }, _editor, next) => {
    const color = theme.comment.text.content
    switch (node.type) {
      case ElementType.COMMENT_MENTION:
        if (!node.data.get('username')) return null
        return <CommentMentionLink node={node} attributes={attributes} />
      case ElementType.COMMENT_URL:
        return (
          <CommentUrlLink
            URL={node.data.get<string>('url') ?? ''}
            attributes={attributes}
            actionHandler={actionHandler}
            next={next}
          >
            {node.text}
          </CommentUrlLink>
        )
      case ElementType.PARAGRAPH:
        return (
          <View minHeight={fontLineHeight.regular}>
            <Text color={color}>{children as ReactNode}</Text>
          </View>
        )
    }
    if (node.object !== 'block') return next()
    return (
      <Text {...attributes} color={color}>
        {children as ReactNode}
      </Text>
    )
  }

import type { ReactNode } from 'react'
import { ElementType } from '@/document/ElementType'
import type { DrawnNode, RenderPlugin } from '@/document/engine/types'
import { Text } from '../../core/primitives/Text'
import { fontLineHeight } from '../../core/primitives/textStyleMaps'
import { View } from '../../core/primitives/View'
import type { Theme } from '../../core/theme/createTheme'
import { CommentMentionLink } from './CommentMentionLink'
import { type CommentActionHandler, CommentUrlLink } from './CommentUrlLink'
import { isInternalLinkCommentPattern } from './isInternalLinkCommentPattern'

/** Draws the paragraphs of a comment with the mentions and links in them. */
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
          <View flexDirection="row" flexWrap="wrap" minHeight={fontLineHeight.regular}>
            {toRuns(children).map(run =>
              isBox(run[0]) ? (
                <View key={run[0].key} maxWidth="100%">
                  {run}
                </View>
              ) : (
                // Breaks a word that is longer than the line, such as an address.
                <Text key={run[0].key} color={color} style={{ maxWidth: '100%' }}>
                  {run}
                </Text>
              ),
            )}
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

/** What flows as one text. Plugins put boxes around links to the own site, so these stand alone. */
function toRuns(children: readonly DrawnNode[]): DrawnNode[][] {
  const runs: DrawnNode[][] = []
  for (const child of children) {
    const run = runs.at(-1)
    if (!run || isBox(child) || isBox(run[0])) runs.push([child])
    else run.push(child)
  }
  return runs
}

const isBox = ({ props: { node } }: DrawnNode) =>
  node.type === ElementType.COMMENT_URL &&
  isInternalLinkCommentPattern(node.data.get<string>('url') ?? '')

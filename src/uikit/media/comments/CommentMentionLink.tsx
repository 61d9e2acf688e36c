import type { DocumentNode, RenderAttributes } from '@/document/engine/types'
import { LabelLink } from '../../core/primitives/LabelLink'
import { colors } from '../../core/theme/colors'

interface Props {
  node: DocumentNode
  attributes: RenderAttributes
}

/** A mentioned user's name, as a link to their profile. */
export function CommentMentionLink({ node, attributes }: Props) {
  const username = node.data.get<string>('username')
  return (
    <LabelLink text to={`/${username}`} qaTag={attributes.testID} style={{ color: colors.blue }}>
      {node.text}
    </LabelLink>
  )
}

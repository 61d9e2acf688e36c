import type { ReactNode } from 'react'
import type { RenderAttributes } from '@/document/engine/types'
import { Text } from '../../core/primitives/Text'
import { isInternalLinkCommentPattern } from './isInternalLinkCommentPattern'

export type CommentActionHandler = (type: string, payload: ReadonlyMap<string, string>) => void

interface Props {
  URL: string
  attributes: RenderAttributes
  actionHandler?: CommentActionHandler
  next: () => ReactNode
  /** The link as it was written. */
  children: ReactNode
}

/** A link to the platform's website can be pressed. Any other link is rendered as ordinary text. */
export function CommentUrlLink({ URL, attributes, actionHandler, next, children }: Props) {
  if (!isInternalLinkCommentPattern(URL)) return next()
  return (
    <Text
      {...attributes}
      color="blue"
      accessibilityRole="link"
      onPress={() => actionHandler?.('CLICK_URL', new Map([['URL', URL]]))}
    >
      {children}
    </Text>
  )
}

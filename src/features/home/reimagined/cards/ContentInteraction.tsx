import type { ReactNode } from 'react'
import { CommentButton } from './CommentButton'
import { EmojiButton } from './EmojiButton'
import { type InteractiveObject, InteractiveObjectContext } from './InteractiveObject'
import { ShareButton } from './ShareButton'

/** Provides `object` to the buttons inside, which read it with `useInteractiveObject`. */
export function ContentInteraction({
  object,
  children,
}: {
  object: InteractiveObject
  children?: ReactNode
}) {
  return <InteractiveObjectContext value={object}>{children}</InteractiveObjectContext>
}

ContentInteraction.EmojiButton = EmojiButton
ContentInteraction.CommentButton = CommentButton
ContentInteraction.ShareButton = ShareButton

import { createContext, type ReactNode, type RefObject, use, useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import type { CommentObjectType } from '@/core/data/schemaTypes'
import type { CompactComment, CurrentUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import type { CommentEditorHandle } from '@/uikit'

interface Subject {
  /** What is commented on. */
  storyId: string
  /** Left out for a story. */
  storyType?: CommentObjectType
}

interface CommentState extends Subject {
  reader: CurrentUser | null | undefined
  highlightedCommentId: string
  /** An empty id takes the highlight away. */
  highlight: (commentId: string) => void
  /** The comment that is being answered. */
  repliedComment: CompactComment | undefined
  reply: (comment: CompactComment) => void
  /** Leaves a reply alone that answers another comment than the one given. */
  closeReply: (comment: CompactComment | undefined) => void
  /** The field in which comments are written. */
  editor: RefObject<CommentEditorHandle | null>
  list: RefObject<FlatList | null>
  scrollToTop: () => void
}

export const CommentContext = createContext<CommentState | null>(null)

export function useCommentContext() {
  const state = use(CommentContext)
  if (!state) throw new Error('Comments are drawn inside a CommentContextProvider')
  return state
}

interface Props extends Subject {
  /** The comment that the screen was opened on. */
  highlightedCommentId?: string
  /** The comment that the screen was opened to answer. */
  repliedComment?: CompactComment
  /** For a screen whose comments are answered on another one. */
  onReply?: (comment: CompactComment) => void
  children?: ReactNode
}

/** What the list, its rows and the composer of one screen share. */
export function CommentContextProvider({
  storyId,
  storyType,
  onReply,
  children,
  ...opened
}: Props) {
  const reader = useFindCurrentUserQuery().data?.FindCurrentUser
  const openedOn = opened.highlightedCommentId ?? ''
  const [highlightedCommentId, highlight] = useState(openedOn)
  const [lastOpenedOn, setLastOpenedOn] = useState(openedOn)
  if (openedOn !== lastOpenedOn) {
    // A second link to the same comments, while they are shown.
    setLastOpenedOn(openedOn)
    highlight(openedOn)
  }
  const [repliedComment, setRepliedComment] = useState(opened.repliedComment)
  const editor = useRef<CommentEditorHandle>(null)
  const list = useRef<FlatList>(null)
  return (
    <CommentContext
      value={{
        storyId,
        storyType,
        reader,
        highlightedCommentId,
        highlight,
        repliedComment,
        // A new record, so that the composer also hears of a second tap on the same comment.
        reply: onReply ?? (comment => setRepliedComment({ ...comment })),
        closeReply: comment => setRepliedComment(now => (now === comment ? undefined : now)),
        editor,
        list,
        scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
      }}
    >
      {children}
    </CommentContext>
  )
}

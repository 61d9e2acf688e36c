import type { RenderPlugin } from '@/document/engine/types'

export interface CommentItemData {
  id: string
  author: {
    username: string
    name: string
    avatar?: string | null
    info?: { verified?: boolean | null } | null
  }
  /** The stored document in JSON. */
  content?: string | null
  createdAt?: string | null
  likeCount?: number | null
  pinData?: { by?: string | null } | null
}

/**
 * "PLACEHOLDER" shows a skeleton. "HIGHLIGHTED", "PINNED" and "LIKED" are states of the comment. "BLOCKED", "REPORTED"
 * and "DELETED" replace its text with a notice, and "DELETED" also hides the delete button. "DISABLE_FOOTER" hides the
 * date and all buttons. "DISABLE_REPLY", "DISABLE_REPORT", "DISABLE_DELETE" and "DISABLE_PIN" hide one button each.
 */
type CommentItemConfig = ReadonlySet<string>

type Data = CommentItemData | null

/** The callbacks get the `data` of the `CommentItem`. `liked` and `pinned` are the state before the press. */
export interface CommentItemAction {
  onClickReaction: (data: Data, liked: boolean) => void
  onClickReply: (data: Data) => void
  onClickReport: (data: Data) => void
  onClickDelete?: (data: Data) => void
  onClickPin?: (data: Data, pinned: boolean) => void
  /** Called when a link to the platform's website is pressed in the text. */
  onClickURL?: (url: string) => void
}

export interface CommentPartProps {
  data?: CommentItemData | null
  config: CommentItemConfig
}

export interface CommentTextProps {
  qaTag?: string
  /** Plugins that run before the kit's own when the text is rendered. */
  commentRendererPlugin?: readonly RenderPlugin[]
}

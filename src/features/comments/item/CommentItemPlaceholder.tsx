import { CommentItem } from '@/uikit/media/comments/CommentItem'

const config = new Set(['PLACEHOLDER'])
const ignore = () => {}
const action = { onClickReaction: ignore, onClickReply: ignore, onClickReport: ignore }

export const CommentItemPlaceholder = () => (
  <CommentItem qaTag="comment-loading" config={config} action={action} />
)

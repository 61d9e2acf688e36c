import { CommentItem } from '@/uikit'
import { ignoreCommentActions } from './ignoreCommentActions'

const config = new Set(['PLACEHOLDER', 'DISABLE_DELETE', 'DISABLE_PIN'])

export const CommentItemPlaceholder = () => (
  <CommentItem qaTag="comment-loading" config={config} action={ignoreCommentActions} />
)

import type { RenderPlugin } from '@/document/engine/types'
import type { EmbedOptions } from '../uikit2/EmbedOptions'
import { infoBlocks } from '../uikit2/infoBlocks'

export type QnaOptions = EmbedOptions['qna']

/** A question that readers answer in the comments. */
export const qnaPlugin = (qna: QnaOptions): RenderPlugin => ({
  renderNode: ({ node }, _editor, next) =>
    node.type === 'qna' ? infoBlocks.qna(node.data, { qna }, node) : next(),
})

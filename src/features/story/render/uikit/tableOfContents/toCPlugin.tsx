import { use } from 'react'
import { asText } from '@/document/engine/readValue'
import type { DocumentNode, DocumentValue, RenderPlugin } from '@/document/engine/types'
import { getTableOfContents, type ToCItem } from './getTableOfContents'
import { ToCContext } from './ToCContext'
import { ToCRenderer } from './ToCRenderer'

export interface ToCOptions {
  onClickItem?: (item: ToCItem) => void
}

/** The table of contents for both interfaces. It becomes sticky only on the classic page, which has a portal for it. */
export const toCPlugin = (options: ToCOptions = {}, marginX = 16): RenderPlugin => ({
  renderNode: ({ node }, { value }, next) =>
    node.type === 'table-of-content' ? (
      <TableOfContents node={node} value={value} marginX={marginX} {...options} />
    ) : (
      next()
    ),
})

interface Props extends ToCOptions {
  node: DocumentNode
  value: DocumentValue
  marginX: number
}

function TableOfContents({ node, value, marginX, onClickItem = () => {} }: Props) {
  const { isSticky } = use(ToCContext)
  const status = asText(node.data.get('status')) || 'collapsed'
  return (
    <ToCRenderer
      // Remounts the box when it becomes sticky or returns to the text: it starts closed as a sticky box, and with the
      // stored `status` in the text.
      key={String(isSticky)}
      title={asText(node.data.get('title')) || 'Daftar Pustaka'}
      status={isSticky ? 'collapsed' : status}
      listType={asText(node.data.get('listType')) || 'ordered'}
      list={getTableOfContents(value.document.nodes)}
      onClickItem={onClickItem}
      isSticky={isSticky}
      marginX={marginX}
    />
  )
}

import { use } from 'react'
import { asText } from '@/document/engine/readValue'
import type { DocumentNode, DocumentValue, RenderPlugin } from '@/document/engine/types'
import { getTableOfContents, type ToCItem } from './getTableOfContents'
import { ToCContext } from './ToCContext'
import { ToCRenderer } from './ToCRenderer'

export interface ToCOptions {
  onClickItem?: (item: ToCItem) => void
}

/** The table of contents for both interfaces. Only the classic page has a portal for the sticky one. */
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
      // Resets the box when it becomes sticky or returns to the text, because each has its own initial state.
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

import type { ElementType as Tag } from 'react'
import { Node } from 'slate'
import { type RenderElementProps, useSlateSelector } from 'slate-react'
import { ElementType } from '@/document/ElementType'
import { asId } from '@/document/engine/readValue'
import { CARD } from '../model/blocks'
import { Card } from './Card'
import { Picture, UploadingPicture } from './Picture'

const tags: Record<string, Tag> = {
  [ElementType.HEADING_LARGE]: 'h1',
  [ElementType.HEADING_MEDIUM]: 'h2',
  [ElementType.HEADING_MINOR_SUBTITLE]: 'h3',
  [ElementType.PARAGRAPH]: 'p',
  [ElementType.QUOTE]: 'blockquote',
  [ElementType.BIG_QUOTE]: 'blockquote',
  [ElementType.BULLETED_LIST]: 'ul',
  [ElementType.NUMBERED_LIST]: 'ol',
  [ElementType.LIST_ITEM]: 'li',
  [ElementType.FIGURE]: 'figure',
  [ElementType.IMAGE_CAPTION]: 'figcaption',
}

export function Block(props: RenderElementProps) {
  const { element } = props
  if (element.type === ElementType.IMAGE) return <Picture {...props} />
  return (
    <>
      <UploadingPicture nextBlock={element} />
      {element.type === CARD ? <Card {...props} /> : <TextBlock {...props} />}
    </>
  )
}

function TextBlock({ attributes, element, children }: RenderElementProps) {
  // Rendered by CSS, so that keyboards don't take the placeholder for text.
  const placeholder = useSlateSelector(({ children: blocks }) => {
    if (element.type === ElementType.IMAGE_CAPTION) return 'Tulis keterangan gambar'
    if (element === blocks[0]) return 'Judul tulisan'
    if (element === blocks[1] && blocks.length === 2) return 'Mulai menulis di sini'
  })
  // Links aren't rendered as `<a>`, because a tap must place the caret instead of opening the link.
  const TagName = tags[element.type] ?? 'span'
  return (
    <TagName
      {...attributes}
      className={element.type}
      start={element.type === ElementType.NUMBERED_LIST ? asId(element.start) : undefined}
      data-placeholder={placeholder && !Node.string(element) ? placeholder : undefined}
    >
      {children}
    </TagName>
  )
}

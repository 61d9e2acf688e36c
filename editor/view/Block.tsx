import type { ElementType as Tag } from 'react'
import { Node } from 'slate'
import { type RenderElementProps, useSlateSelector } from 'slate-react'
import { ElementType } from '@/document/ElementType'
import { asId } from '@/document/engine/readValue'
import { CARD } from '../model/blocks'
import { Card } from './Card'
import { Picture, Upload } from './Picture'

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
      <Upload above={element} />
      {element.type === CARD ? <Card {...props} /> : <Words {...props} />}
    </>
  )
}

function Words({ attributes, element, children }: RenderElementProps) {
  // The styles draw it, so that no keyboard takes it for text.
  const placeholder = useSlateSelector(({ children: blocks }) => {
    if (element.type === ElementType.IMAGE_CAPTION) return 'Tulis keterangan gambar'
    if (element === blocks[0]) return 'Judul tulisan'
    if (element === blocks[1] && blocks.length === 2) return 'Mulai menulis di sini'
  })
  // A link is no anchor here: a tap puts the caret into it and leads nowhere.
  const Drawn = tags[element.type] ?? 'span'
  return (
    <Drawn
      {...attributes}
      className={element.type}
      start={element.type === ElementType.NUMBERED_LIST ? asId(element.start) : undefined}
      data-placeholder={placeholder && !Node.string(element) ? placeholder : undefined}
    >
      {children}
    </Drawn>
  )
}

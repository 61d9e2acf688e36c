import type { ReactNode } from 'react'
import { type RenderElementProps, useSelected } from 'slate-react'
import {
  type EditingElement,
  type EditingNode,
  getEditingText,
  isEditingText,
} from '@/document/editingNodes'
import { asText } from '@/document/engine/readValue'
import { readEmbedMetaData } from '@/features/story/render/embeds/readEmbedMetaData'
import { RemoveBlockButton } from './RemoveButton'

const labels: Record<string, string> = {
  bacajuga: 'Baca juga',
  'big-quote': 'Kutipan',
  'bulleted-list': 'Daftar',
  collection: 'Koleksi',
  cta_card: 'Kartu ajakan',
  external_url: 'Tautan',
  facebook: 'Facebook',
  facebook_video: 'Video Facebook',
  faq: 'Tanya jawab',
  figure: 'Gambar',
  gallery: 'Galeri',
  how_to: 'Panduan',
  iframe: 'Sematan',
  instagram: 'Instagram',
  internal_video: 'Video',
  kitabisa: 'Donasi',
  lorvanta_form: 'Formulir',
  lorvanta_post: 'Tulisan lain',
  'numbered-list': 'Daftar bernomor',
  photoseries: 'Galeri',
  qna: 'Tanya jawab',
  quote: 'Kutipan',
  recipe: 'Resep',
  spotlight: 'Sorotan',
  table: 'Tabel',
  'table-of-content': 'Daftar isi',
  twitter: 'Twitter',
  video: 'Video',
  video_story: 'Video story',
  youtube: 'YouTube',
}

/**
 * An embed, or another block that can't be edited here. Only text and the thumbnail of the provider's metadata are
 * shown, never its HTML.
 */
export function Card({ attributes, element, children }: RenderElementProps) {
  const block = element.block as EditingElement
  const { title, thumbnail } = readEmbedMetaData(block.urlMetaData) ?? {}
  const label = labels[block.type] ?? 'Konten lain'
  return (
    <div {...attributes}>
      {children}
      <CardFrame
        label={label}
        title={title ?? asText(block.title) ?? asText(block.url) ?? summaryOf(block)}
        picture={thumbnail}
        isSelected={useSelected()}
      >
        <RemoveBlockButton label={`Hapus ${label}`} element={element} />
      </CardFrame>
    </div>
  )
}

interface FrameProps {
  label: string
  title?: string | null
  picture?: string
  isSelected?: boolean
  children: ReactNode
}

export const CardFrame = ({ label, title, picture, isSelected, children }: FrameProps) => (
  <div contentEditable={false} className="card" data-selected={isSelected}>
    {picture && <img src={picture} alt="" draggable={false} />}
    <div className="card-words">
      <small>{label}</small>
      {title && <span>{title}</span>}
    </div>
    {children}
  </div>
)

/** The text of all lines in a block, separated by dots. */
function summaryOf(node: EditingNode): string {
  if (isEditingText(node) || node.children.every(isEditingText)) return getEditingText(node)
  return node.children.map(summaryOf).filter(Boolean).join(' · ')
}

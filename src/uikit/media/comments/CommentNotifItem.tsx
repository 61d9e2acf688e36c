import { loadDocument, parseDocument } from '@/document/engine/loadDocument'
import type { StoredDocument } from '@/document/engine/types'
import { Text } from '../../core/primitives/Text'
import type { TextSize } from '../../core/primitives/textStyleMaps'
import { excerptComment } from './excerptComment'

interface Props {
  /** The stored document or its JSON text. */
  value?: string | StoredDocument | null
  charLimit?: number
  textSize?: TextSize
}

/** The beginning of a comment, for use inside another text. */
export function CommentNotifItem({ value, charLimit, textSize: size }: Props) {
  if (!value) return null
  const stored = typeof value === 'string' ? parseDocument(value) : value
  if (!stored) return <Text size={size}>Komentar dihapus</Text>
  return (
    <Text size={size}>
      {excerptComment(loadDocument(stored), charLimit).map(({ text, isName }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces never change places
        <Text key={index} size={size} fontWeight={isName ? 'medium' : undefined}>
          {text}
        </Text>
      ))}
    </Text>
  )
}

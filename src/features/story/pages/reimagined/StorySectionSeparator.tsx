import { Separator, View } from '@/uikit2'
import type { StorySectionItem } from './composeStorySections'

/** The gap or line between two sections. The parts of the story itself have no line between them. */
export function StorySectionSeparator({ leadingItem }: { leadingItem: StorySectionItem }) {
  switch (getGap(leadingItem)) {
    case 'space':
      return <View height={20} />
    case 'none':
      return null
    case 'line':
      return <Separator size="small" />
  }
}

function getGap({ type, isSlateBlock }: Pick<StorySectionItem, 'type' | 'isSlateBlock'>) {
  // The blocks of the text add their margins themselves, because a block may render nothing.
  if (isSlateBlock || type.startsWith('running-news')) return 'none'
  const isOwnPart = type.startsWith('story') && type !== 'story-footer-section'
  return isOwnPart || type === 'summary-compartment' ? 'space' : 'line'
}

import { Separator, View } from '@/uikit2'
import type { StorySectionItem } from './composeStorySections'

/** What parts a section from the next one: the story's own parts stand on one sheet. */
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
  // A block of the text brings its own distance, unless it has nothing to show.
  if (isSlateBlock || type.startsWith('running-news')) return 'none'
  const isOwnPart = type.startsWith('story') && type !== 'story-footer-section'
  return isOwnPart || type === 'summary-compartment' ? 'space' : 'line'
}

import { useCallback } from 'react'
import { useCoverHeader } from '@/navigation/useCoverHeader'
import type { StoryView } from '../useComposeStoryViewContext'
import { StoryPageTitleHeaderView_ } from './StoryPageTitleHeaderView_'

/** Makes the header transparent over a story's cover. Call the returned function with each scroll event of the page. */
export function useStoryHeader({
  story,
  topCoverMedia,
  isLorvantaPlus,
}: Pick<StoryView, 'story' | 'topCoverMedia' | 'isLorvantaPlus'>) {
  const author = story?.publisher ?? story?.author
  const title = useCallback(
    (props: object) => StoryPageTitleHeaderView_({ ...props, isLorvantaPlus, author }),
    [isLorvantaPlus, author],
  )
  const cover = topCoverMedia && {
    coverAspectRatio: coverRatios[topCoverMedia.type],
    // The header becomes opaque while the reader scrolls past the lower part of the cover.
    transition: { startPosition: 70, endPosition: 80 },
  }
  return useCoverHeader(cover, title).updateHeaderOnScroll
}

const coverRatios = { IMAGE: [5, 7], GALLERY: [1, 1], VIDEO: [16, 9] } as const

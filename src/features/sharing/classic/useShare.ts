import type { ReactNode } from 'react'
import { share } from '@/platform/share'
import type { TrackingPart } from '@/tracking/layer'
import { composeShareData, type ShareOptions } from '../shareData'

export interface ClassicShareOptions extends ShareOptions {
  type?: string
  slug?: string
  image?: string
  /** Goes along with every event of a share. */
  trackingData?: TrackingPart
}

interface ClassicShare {
  /** The sheets themselves, to be drawn beside the button that opens them. */
  shareModalSlider: ReactNode
  instagramStoriesShareModalSlider: ReactNode
  showModalSlider: () => void
}

/** Shares one piece of content from pages of the first kit generation. */
export function useShare(options: ClassicShareOptions): ClassicShare {
  return {
    shareModalSlider: null,
    instagramStoriesShareModalSlider: null,
    showModalSlider: () => share.open(composeShareData(options)),
  }
}

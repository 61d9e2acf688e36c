import { type ReactNode, useState } from 'react'
import { ShareModal } from '@/features/sharing/slider/ShareModal'
import type { ClassicShareKey } from '@/features/sharing/slider/useGetShareItem'
import { usualShareKeys } from '@/features/sharing/slider/useShareSlider'
import type { ThreadEntry } from './chooseCardMedia'

interface Props {
  entry: ThreadEntry
  trackingContext: Record<string, unknown>
  children: (show: () => void) => ReactNode
}

const storyKeys = new Set<ClassicShareKey>([...usualShareKeys, 'INSTAGRAM'])

/** The share sheet of an entry. It mounts when it is first opened, because most sheets are never opened. */
export function RunningNewsCardShareModal({ entry, trackingContext, children }: Props) {
  const [isVisible, setIsVisible] = useState<boolean>()
  const isStory = entry.__typename === 'Story'
  return (
    <>
      {children(() => setIsVisible(true))}
      {isVisible !== undefined && (
        <ShareModal
          data={{ type: isStory ? 'STORY' : 'QUICK_STORY', slug: entry.slug }}
          trackingContext={trackingContext}
          options={{
            isVisible,
            onCloseModal: () => setIsVisible(false),
            config: isStory ? storyKeys : usualShareKeys,
          }}
        />
      )}
    </>
  )
}

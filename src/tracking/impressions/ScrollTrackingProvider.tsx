import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { getWindowSize } from '@/platform/window'
import { type TrackingPart, useTracking } from '../layer'

interface ItemLayout {
  y: number
  height: number
  trackData: TrackingPart
}

interface ScrollTrackingOperations {
  registerItemLayout: (id: string, layout: ItemLayout) => void
  /** Call this for every scroll event, with the page's vertical offset. */
  checkVisibility: (offset: number) => void
}

const ScrollTrackingContext = createContext<ScrollTrackingOperations | null>(null)

/** Null outside a provider. */
export const useScrollTracking = () => use(ScrollTrackingContext)

/** For pages with a plain ScrollView: sends each item's event once, when the page has scrolled it into view. */
export function ScrollTrackingProvider({
  viewportHeight,
  children,
}: {
  viewportHeight?: number
  children?: ReactNode
}) {
  const { trackEvent } = useTracking()
  const [unseen] = useState(() => new Map<string, ItemLayout>())
  const height = viewportHeight ?? getWindowSize().height

  const checkVisibility = (offset: number) => {
    for (const [id, item] of unseen) {
      if (!isVisible(item, offset, offset + height)) continue
      unseen.delete(id)
      trackEvent(item.trackData)
    }
  }

  const registerItemLayout = (id: string, layout: ItemLayout) => {
    unseen.set(id, layout)
  }

  return (
    <ScrollTrackingContext value={{ registerItemLayout, checkVisibility }}>
      {children}
    </ScrollTrackingContext>
  )
}

/** Measures its position after mounting and registers it with the provider, which sends the event. */
export function TrackableItem({
  id,
  trackData,
  children,
}: {
  id: string
  trackData: TrackingPart
  children?: ReactNode
}) {
  const page = useScrollTracking()
  const view = useRef<View>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: measured once per mount
  useEffect(() => {
    const timer = setTimeout(() => {
      view.current?.measureInWindow((_x, y, _width, height) =>
        page?.registerItemLayout(id, { y, height, trackData }),
      )
    }, 1)
    return () => clearTimeout(timer)
  }, [])
  if (!page) return children
  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  )
}

function isVisible({ y: top, height }: ItemLayout, start: number, end: number) {
  const bottom = top + height
  return (
    (start <= top && top < end) ||
    (start < bottom && bottom <= end) ||
    (top < start && bottom > end)
  )
}

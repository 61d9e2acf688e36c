import { useHeaderHeight } from '@react-navigation/elements'
import type { ComponentProps } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { EmptyFeed } from '@/features/home/reimagined/list/EmptyFeed'
import { FeedListView } from '@/features/home/reimagined/list/FeedListView'
import { StickyBottomShareView } from '@/features/sharing/reimagined/StickyBottomShareView'
import type { ShareSheetOptions } from '@/features/sharing/reimagined/useShareSheet'
import { useAutoHideBottomView } from '@/navigation/useAutoHideBottomView'
import type { SectionItem } from '@/shell/SectionItem'

type Props<Item extends SectionItem> = ComponentProps<typeof FeedListView<Item>> & {
  share?: ShareSheetOptions | false | null
  /** The first row is a cover. It starts at the top of the screen, behind the transparent header. */
  hasCover?: boolean
}

/** The list of a premium page, with a share bar that floats at the bottom of the screen. */
export function FeedWithShareBar<Item extends SectionItem>({
  share,
  hasCover,
  ...list
}: Props<Item>) {
  const { handleAutoHideScroll, autoHideToBottomStyle } = useAutoHideBottomView()
  const headerHeight = useHeaderHeight()
  const { bottom } = useSafeAreaInsets()
  return (
    <>
      <FeedListView
        {...list}
        insets={{ top: hasCover ? 0 : headerHeight, bottom: bottom + (share ? 100 : 0) }}
        onScroll={event => {
          list.onScroll?.(event)
          handleAutoHideScroll(event)
        }}
        empty={<EmptyFeed />}
      />
      {share && (
        <StickyBottomShareView
          animatedStyle={autoHideToBottomStyle}
          urlShareSpace="space"
          {...share}
        />
      )}
    </>
  )
}

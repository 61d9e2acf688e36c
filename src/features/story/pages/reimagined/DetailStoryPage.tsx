import { useHeaderHeight } from '@react-navigation/elements'
import type { FlashListRef } from '@shopify/flash-list'
import { useImperativeHandle, useRef, useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { keyRows } from '@/features/home/reimagined/list/keyRows'
import { useFeedInsets } from '@/features/home/reimagined/list/useFeedInsets'
import type { ShareKey } from '@/features/sharing/reimagined/getShareItems'
import { StickyBottomView } from '@/navigation/StickyBottomView'
import { useAutoHideBottomView } from '@/navigation/useAutoHideBottomView'
import { KeyboardAvoidingPage } from '@/platform/keyboard'
import { FlashListViewObserver } from '@/tracking/observers/FlashListViewObserver'
import { useStoryViewContext } from '../StoryViewContext'
import { useStoryBlocks } from '../useStoryBlocks'
import type { StorySectionItem } from './composeStorySections'
import { StoryInteractionView } from './StoryInteractionView'
import { StorySectionSeparator } from './StorySectionSeparator'
import { StorySectionView } from './StorySectionView'
import { useComposeDetailStoryData } from './useComposeDetailStoryData'
import { useStoryHeader } from './useStoryHeader'

/** A story with everything above and below its text, in one list. */
export function DetailStoryPage() {
  const view = useStoryViewContext()
  const { story, useTopCoverMedia, disableComment } = view
  const headerHeight = useHeaderHeight()
  const list = useRef<FlashListRef<StorySectionItem>>(null)
  const scroll = useRef({ toNode(_nodeIndex: number) {} })
  // A stable object, because a new one would re-render the whole text.
  const [tocOptions] = useState(() => ({
    onClickItem: ({ nodeIndex }: { nodeIndex: number }) => scroll.current.toNode(nodeIndex),
  }))
  const nodes = useStoryBlocks(view, tocOptions)
  const sections = useComposeDetailStoryData({ ...view, nodes })
  useImperativeHandle(scroll, () => ({
    toNode(nodeIndex) {
      const index = sections.findIndex(
        section => section.isSlateBlock && section.node === nodes[nodeIndex]?.node,
      )
      if (index < 0) return
      // The header is transparent and covers the top of the list.
      void list.current?.scrollToIndex({ index, animated: true, viewOffset: -headerHeight })
    },
  }))

  // Without a text the only section is a notice. As the list's empty state it is in the middle.
  const notice = nodes.length === 0 ? <StorySectionView item={sections[0]} index={0} /> : undefined
  const { bottom } = useSafeAreaInsets()
  const insets = useFeedInsets({
    top: useTopCoverMedia && !notice ? 0 : headerHeight,
    bottom: notice ? bottom : bottom + 100,
  })
  const updateHeaderOnScroll = useStoryHeader(view)
  const { handleAutoHideScroll, autoHideToBottomStyle } = useAutoHideBottomView({
    snapTopThreshold: 0,
  })
  const keys = keyRows(sections)
  const hasNoActions = disableComment && story?.isDisableLike && story.isDisableShare

  return (
    <>
      <KeyboardAvoidingPage>
        <FlashListViewObserver
          forwardRef={list}
          data={notice ? [] : sections}
          ListEmptyComponent={notice}
          // While the reader's age is being fetched, the notice is a skeleton.
          isLoading={view.isRestricted && !view.restrictionType}
          keyExtractor={(_section, index) => keys[index]}
          // A form would lose what the reader has typed if its row were recycled, so each form has a different type.
          getItemType={({ type }, index) => (type === 'lorvanta_form' ? keys[index] : type)}
          renderItem={({ item, index }) => <StorySectionView item={item} index={index} />}
          ItemSeparatorComponent={StorySectionSeparator}
          refreshing={view.loading}
          onRefresh={view.refetch}
          scrollEventThrottle={16}
          onScroll={event => {
            updateHeaderOnScroll(event)
            handleAutoHideScroll(event)
          }}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          {...insets}
        />
      </KeyboardAvoidingPage>
      {sections.length > 1 && story && !hasNoActions && (
        <StickyBottomView animatedStyle={autoHideToBottomStyle}>
          <StoryInteractionView
            object={{ type: 'STORY', data: story }}
            shareConfig={shareConfig}
            disableComment={disableComment}
            disableLike={Boolean(story.isDisableLike)}
            disableShare={Boolean(story.isDisableShare)}
          />
        </StickyBottomView>
      )}
    </>
  )
}

const shareConfig: ReadonlySet<ShareKey> = new Set(['WHATSAPP', 'INSTAGRAM', 'MORE'])

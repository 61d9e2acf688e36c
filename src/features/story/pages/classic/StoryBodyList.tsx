import { useRoute } from '@react-navigation/native'
import type { FlashListProps, FlashListRef } from '@shopify/flash-list'
import {
  type ReactElement,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { VideoStoryAnnouncementModal } from '@/features/home/classic/VideoStoryAnnouncementModal'
import { DisturbingImageCleaner } from '@/features/story/pages/classic/DisturbingImageCleaner'
import type { EmbeddedStoryRef } from '@/features/story/render/uikit/AutoEmbedView'
import { StoryRefreshContext } from '@/features/story/render/uikit/StoryRefreshContext'
import { paramsOf } from '@/navigation/routes'
import { KeyboardAvoidingPage } from '@/platform/keyboard'
import { useDispatcher } from '@/tracking/Dispatcher'
import { FlashListViewObserver } from '@/tracking/observers/FlashListViewObserver'
import type { StoryRow } from '../StoryRow'
import { useStoryViewContext } from '../StoryViewContext'
import { createViewabilityPairs } from './createViewabilityPairs'
import { getItemTypeFlashList } from './getItemTypeFlashList'
import { getViewabilityConfigCallbackPairs } from './getViewabilityConfigCallbackPairs'
import { StoryRowView } from './StoryRowView'
import { useScrollToLinkedRow } from './useScrollToLinkedRow'
import { useStoryImpressions } from './useStoryImpressions'
import { useTableOfContentsJump } from './useTableOfContentsJump'

export interface StoryListHandle {
  /** Scrolls to the heading in the row `index`. */
  scrollToHeading: (index: number) => void
}

interface Props {
  ref: RefObject<StoryListHandle | null>
  story: LoadedStory
  header: ReactElement | null
  /** The text's blocks come first, so that a row has the same index as its block. */
  rows: StoryRow[]
  embeddedStory: EmbeddedStoryRef
  /** Only blocks of these types send events when they are in view. All types if undefined. */
  reportedTypes?: ReadonlySet<string>
}

/** A story from its title to the last section below it, in one list. */
export function StoryBodyList({ ref, story, header, rows, embeddedStory, reportedTypes }: Props) {
  const { loading } = useStoryViewContext()
  const pullToRefreshProps = usePullToRefresh()
  const route = useRoute()
  const dispatcher = useDispatcher()
  const list = useRef<FlashListRef<StoryRow>>(null)
  const { scrollToRow, scrollToHeading, updateStickyTable } = useTableOfContentsJump(list)
  useImperativeHandle(ref, () => ({ scrollToHeading }))
  useScrollToLinkedRow(paramsOf(route).query, scrollToRow)
  const [hasReachedEnd, setHasReachedEnd] = useState(false)
  const trackRows = useStoryImpressions({
    story,
    embeddedStory,
    reportedTypes,
    onScrollToLastParagraph: () => setHasReachedEnd(true),
  })
  const viewability: FlashListProps<StoryRow>['viewabilityConfigCallbackPairs'] = [
    ...getViewabilityConfigCallbackPairs(dispatcher, route.key),
    ...createViewabilityPairs(trackRows),
    { viewabilityConfig: partlyVisibleConfig, onViewableItemsChanged: updateStickyTable },
  ]
  return (
    <StoryRefreshContext value={loading}>
      <DisturbingImageCleaner storyId={story.id} />
      {hasReachedEnd && <VideoStoryAnnouncementModal />}
      <KeyboardAvoidingPage>
        <FlashListViewObserver
          forwardRef={list}
          data={rows}
          keyExtractor={(_row, index) => String(index)}
          getItemType={getItemTypeFlashList}
          renderItem={({ item }) => <StoryRowView row={item} />}
          ListHeaderComponent={header}
          contentContainerStyle={contentStyle}
          viewabilityConfigCallbackPairs={viewability}
          {...pullToRefreshProps}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        />
      </KeyboardAvoidingPage>
    </StoryRefreshContext>
  )
}

/** The page refetches its story on every visit, but shows the spinner only after a pull-to-refresh. */
function usePullToRefresh() {
  const { loading, refetch } = useStoryViewContext()
  const [refreshing, setRefreshing] = useState(false)
  useEffect(() => {
    if (!loading) setRefreshing(false)
  }, [loading])
  const onRefresh = () => {
    if (loading) return
    setRefreshing(true)
    refetch()
  }
  return { refreshing, onRefresh }
}

const contentStyle = { paddingBottom: 70 }
const partlyVisibleConfig = { minimumViewTime: 100, viewAreaCoveragePercentThreshold: 0 }

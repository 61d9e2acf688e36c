import { useHeaderHeight } from '@react-navigation/elements'
import { type ReactNode, useLayoutEffect } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { QuickStory } from '@/core/data/types'
import { keyRows } from '@/features/home/reimagined/list/keyRows'
import { useFeedInsets } from '@/features/home/reimagined/list/useFeedInsets'
import type { ShareKey } from '@/features/sharing/reimagined/getShareItems'
import { RelatedSectionView } from '@/features/story/pages/reimagined/RelatedSectionView'
import { StoryAuthorView } from '@/features/story/pages/reimagined/StoryAuthorView'
import { StoryInteractionView } from '@/features/story/pages/reimagined/StoryInteractionView'
import { StoryPageTitleHeaderView_ } from '@/features/story/pages/reimagined/StoryPageTitleHeaderView_'
import { useStackNavigation } from '@/navigation/routes'
import { StickyBottomView } from '@/navigation/StickyBottomView'
import { useAutoHideBottomView } from '@/navigation/useAutoHideBottomView'
import { FlashListViewObserver } from '@/tracking/observers/FlashListViewObserver'
import { Separator, Text, View } from '@/uikit2'
import type { QuickStorySectionItem } from './composeQuickStorySections'
import { QuickStoryMedia } from './QuickStoryMedia'
import { useComposeDetailQuickStoryData } from './useComposeDetailQuickStoryData'

interface Props {
  story: QuickStory
  loading: boolean
  refetch: () => void
  highlightedCommentId?: string
}

/** The page of a quick story as one list, from its title to the related content. */
export function DetailQuickStoryPage({ story, loading, refetch, highlightedCommentId }: Props) {
  const sections = useComposeDetailQuickStoryData(story)
  const keys = keyRows(sections)
  const { bottom } = useSafeAreaInsets()
  const insets = useFeedInsets({ top: useHeaderHeight(), bottom: bottom + 100 })
  const { handleAutoHideScroll, autoHideToBottomStyle } = useAutoHideBottomView({
    snapTopThreshold: 0,
  })
  useOwnerAsTitle(story)

  return (
    <>
      <FlashListViewObserver
        data={sections}
        keyExtractor={(_section, index) => keys[index]}
        getItemType={({ type }) => type}
        renderItem={({ item, index }) => (
          <View paddingX={isInset(item) ? 20 : 0}>
            <QuickStorySection {...{ item, index, story, highlightedCommentId }} />
          </View>
        )}
        ItemSeparatorComponent={Gap}
        refreshing={loading}
        onRefresh={refetch}
        scrollEventThrottle={16}
        onScroll={handleAutoHideScroll}
        showsVerticalScrollIndicator={false}
        {...insets}
      />
      {sections.length > 1 && (
        <StickyBottomView animatedStyle={autoHideToBottomStyle}>
          <StoryInteractionView
            object={{ type: 'QUICK_STORY', data: story }}
            shareConfig={shareConfig}
          />
        </StickyBottomView>
      )}
    </>
  )
}

const shareConfig: ReadonlySet<ShareKey> = new Set(['WHATSAPP', 'MORE'])

function useOwnerAsTitle({ publisher, author: writer }: QuickStory) {
  const navigation = useStackNavigation()
  const author = publisher ?? writer
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: props => StoryPageTitleHeaderView_({ ...props, author }) })
  }, [navigation, author])
}

interface SectionProps extends Pick<Props, 'story' | 'highlightedCommentId'> {
  item: QuickStorySectionItem
  index: number
}

function QuickStorySection({ item, ...props }: SectionProps): ReactNode {
  if (item.isSlateBlock) return item.node
  switch (item.type) {
    case 'quick-story-header-section':
      return (
        <View paddingTop={12}>
          <Text size="large" fontWeight="bold" family="serif">
            {item.value.story.title}
          </Text>
        </View>
      )
    case 'story-author-header-section':
      return <StoryAuthorView value={item.value} />
    case 'quick-story-media-section':
      return <QuickStoryMedia story={props.story} />
    case 'end-of-story':
      return null
    default:
      return <RelatedSectionView item={item} {...props} />
  }
}

const insetSections = ['comment', 'quick-story-header-section', 'story-author-header-section']

const isInset = ({ type, isSlateBlock }: QuickStorySectionItem) =>
  isSlateBlock || insetSections.includes(type)

function Gap({
  leadingItem: { type, isSlateBlock },
  trailingItem,
}: Record<'leadingItem' | 'trailingItem', QuickStorySectionItem>) {
  if (isSlateBlock || /^(quick-)?story/.test(type)) {
    return <View height={type === 'paragraph' && trailingItem.isSlateBlock ? 10 : 20} />
  }
  const isOnTimeline = type === 'running-news-compartment-header' || type === 'running-news-content'
  return isOnTimeline ? null : <Separator size="small" />
}

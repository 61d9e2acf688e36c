import { type LoadedStory, useStoryHandler } from '@/core/records/useStoryHandler'
import { ToCPortal, ToCProvider } from '@/features/story/render/uikit/tableOfContents/ToCContext'
import { RecordFallback } from '@/navigation/RecordFallback'
import { type PageProps, useRouteParams } from '@/navigation/routes'
import { useOnReopen } from '@/navigation/useOnReopen'
import { CardTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { View } from '@/uikit'
import { DetailStoryPlaceholder } from '../DetailStoryPlaceholder'
import { getStoryPageTrackingPart } from '../getStoryPageTrackingPart'
import { getWithheldRow } from '../getWithheldRow'
import { StackGarbageCollector } from '../StackGarbageCollector'
import StoryTrackingProvider from '../StoryTrackingProvider'
import { useStoryViewContext } from '../StoryViewContext'
import { StoryViewProvider } from '../StoryViewProvider'
import { usePageBlocks } from '../usePageBlocks'
import { RunningNewsBreadcrumb } from './RunningNewsBreadcrumb'
import { StoryLorvantaPlusView } from './StoryLorvantaPlusView'
import { StoryView } from './StoryView'
import { StoryCommentBar } from './storyComments'
import { UserShareContentHandler } from './UserShareContentHandler'
import { useStoryFooterSections } from './useStoryFooterSections'

/** A story in the classic interface. */
export default function DetailStoryPage({ navigation }: PageProps<'DetailStory'>) {
  const params = useRouteParams<'DetailStory'>()
  const slug = typeof params.slug === 'string' ? params.slug : ''
  const { story, loading, error, refetch } = useStoryHandler(slug)
  // Refetches the open story when it is opened again, for example by a push notification about a correction.
  useOnReopen(() => loading || refetch())

  const renderContent = () => {
    // The cached record may come from a list, without the text.
    if (story?.contentPublish === undefined) {
      return (
        <RecordFallback
          loading={loading}
          error={error}
          onRetry={refetch}
          placeholder={<DetailStoryPlaceholder />}
        />
      )
    }
    return (
      <StoryViewProvider
        story={story}
        storyLoading={loading}
        storyError={error}
        refetchStory={refetch}
      >
        <StackGarbageCollector
          navigation={navigation}
          shoudDoGarbageCollect={params.shoudDoGarbageCollect}
        >
          <StoryTrackingProvider slug={slug}>
            <Track part={{ card: CardTypes.BODY_CONTENT }}>
              <ToCProvider>
                <StoryContent story={story} />
              </ToCProvider>
            </Track>
          </StoryTrackingProvider>
        </StackGarbageCollector>
      </StoryViewProvider>
    )
  }
  return (
    <Track part={getStoryPageTrackingPart(params.query)}>
      {renderContent()}
      <UserShareContentHandler slug={slug} />
    </Track>
  )
}

function StoryContent({ story }: { story: LoadedStory }) {
  const view = useStoryViewContext()
  const blocks = usePageBlocks(view)
  const sections = useStoryFooterSections(story)
  return (
    <View flex={1}>
      {view.isLorvantaPlus ? (
        <StoryLorvantaPlusView story={story} sections={sections} />
      ) : (
        <>
          <RunningNewsBreadcrumb story={story} placement="HEADER" />
          <StoryView story={story} blocks={blocks} sections={sections} />
        </>
      )}
      <View pointerEvents="box-none" style={overlay}>
        <ToCPortal />
      </View>
      {!getWithheldRow(story, view) && <StoryCommentBar story={story} />}
    </View>
  )
}

const overlay = { position: 'absolute', top: 0, left: 0, right: 0 } as const

/*
 * Loads one audio story by the route's ID and shows it with the player, or else a skeleton, an
 * error or a notice. The query is skipped while the feature flag is off, so the page then has no
 * story and falls through to RecordFallback.
 */
import { useFindAudioStoryByIDQuery } from '@/core/records/FindAudioStoryByIDQuery'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams, useStackNavigation } from '@/navigation/routes'
import { Centred } from '@/platform/list/centreEmptyState'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { AudioStoryDetailBody } from './audio/AudioStoryDetailBody'
import { AudioStoryDetailSkeleton } from './audio/AudioStoryDetailSkeleton'
import { NoAudioView, NoticeButton } from './audio/NoAudioView'

/** An audio story with the full player. It starts to play when the page opens. */
export default function AudioStoryDetailPage() {
  const { id } = useRouteParams<'DetailAudioStory'>()
  const navigation = useStackNavigation()
  const { data, loading, error, refetch } = useFindAudioStoryByIDQuery({
    variables: { id },
    notifyOnNetworkStatusChange: true,
    skip: !useFeature().isActive(FeatureFlagConstant.AUDIO_STORY),
  })

  const story = data?.FindAudioStoryByID
  // Tested before loading and error, so a refresh doesn't replace the player with the skeleton. A
  // story without published audio is treated like a missing one.
  if (story?.publishedAudio) {
    // If a refresh fails, the page keeps the story that it has.
    const refresh = () => loading || refetch().catch(() => {})
    // The key remounts the body for another story, so no state is carried over from the previous
    // one.
    return (
      <AudioStoryDetailBody key={story.id} story={story} refreshing={loading} onRefresh={refresh} />
    )
  }
  return (
    <RecordFallback
      loading={loading}
      error={error}
      onRetry={() => refetch()}
      placeholder={<AudioStoryDetailSkeleton />}
      notFound={
        <Centred>
          <NoAudioView advice="Sambil menunggu, kamu bisa jelajahi audio lainnya.">
            <NoticeButton
              label="Lihat Semua Audio"
              onClick={() => navigation.navigate('AudioStory', undefined, { pop: true })}
            />
          </NoAudioView>
        </Centred>
      }
    />
  )
}

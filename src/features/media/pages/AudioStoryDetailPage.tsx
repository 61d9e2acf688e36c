import { useFindAudioStoryByIDQuery } from '@/core/records/FindAudioStoryByIDQuery'
import { useRouteParams, useStackNavigation } from '@/navigation/routes'
import { WithoutRecord } from '@/navigation/WithoutRecord'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { AudioStoryDetailBody } from './audio/AudioStoryDetailBody'
import { AudioStoryDetailSkeleton } from './audio/AudioStoryDetailSkeleton'
import { NoAudioView, WayOnButton } from './audio/NoAudioView'

/** One audio story with the full player. Opening it plays the story. */
export default function AudioStoryDetailPage() {
  const { id } = useRouteParams<'DetailAudioStory'>()
  const navigation = useStackNavigation()
  const { data, loading, error, refetch } = useFindAudioStoryByIDQuery({
    variables: { id },
    notifyOnNetworkStatusChange: true,
    skip: !useFeature().isActive(FeatureFlagConstant.AUDIO_STORY),
  })

  const story = data?.FindAudioStoryByID
  if (story?.publishedAudio) {
    // A refresh that fails leaves the story as it is.
    const refresh = () => loading || refetch().catch(() => {})
    return (
      <AudioStoryDetailBody key={story.id} story={story} refreshing={loading} onRefresh={refresh} />
    )
  }
  return (
    <WithoutRecord
      loading={loading}
      error={error}
      onRetry={() => refetch()}
      placeholder={<AudioStoryDetailSkeleton />}
      notFound={
        <NoAudioView advice="Sambil menunggu, kamu bisa jelajahi audio lainnya.">
          <WayOnButton
            label="Lihat Semua Audio"
            onClick={() => navigation.navigate('AudioStory', undefined, { pop: true })}
          />
        </NoAudioView>
      }
    />
  )
}

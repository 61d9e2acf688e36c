import type { ApolloClient } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import type { FindAudioStoryByID } from '@/core/data/types'
import FindAudioStoryByIDQuery from '@/core/records/FindAudioStoryByIDQuery'
import { lazyComponent } from '@/navigation/lazyComponent'
import { PageBoundary } from '@/navigation/PageBoundary'
import { paramsOf } from '@/navigation/routes'
import { appState } from '@/platform/appState'
import { audioPlayer } from '@/platform/audioPlayer'
import { useAlert } from '@/shell/alerts/first'
import { useTracking } from '@/tracking/layer'
import { InterruptAudioContext, useUikit } from '@/uikit'
import { AudioPlayerContext, createAudioContextValue } from './AudioPlayerContext'
import { AudioSession, type AudioSessionOptions } from './AudioSession'
import { toPlayableItem } from './audioPlayerItem'

const MiniAudioPlayerView = lazyComponent(
  async () => (await import('./MiniAudioPlayerView')).MiniAudioPlayerView,
)

/** Plays one audio story across all screens, with the mini player over them. */
export function AudioPlayerContextProvider({ children }: { children?: ReactNode }) {
  const client = useApolloClient()
  const { toCDN } = useUikit()
  const { trackEvent } = useTracking()
  const { triggerAlert } = useAlert()
  const [session] = useState(() =>
    continueSession({
      toCover: imageURL => toCDN(imageURL, 'best', 720),
      findNeighbours: id => findNeighbours(client, id),
      onMoved: updateDetailPage,
      onFailed() {
        // While offline, the connection banner is shown instead.
        if (!ConnectionIndicatorHelper.isConnected) return
        const message = 'Audio tidak dapat diputar'
        triggerAlert({ message, variant: 'danger', position: 'sticky' })
      },
      trackEvent,
    }),
  )
  const state = useSyncExternalStore(session.subscribe, session.getState)
  // When the reader swipes the app away, Android pauses the story and destroys the activity. Up to Android 12 the story's
  // notification would stay, and couldn't be swiped away.
  useEffect(() => audioPlayer.hideControlsUnlessPlaying, [])

  return (
    <AudioPlayerContext value={createAudioContextValue(state, session)}>
      <InterruptAudioContext value={session.interruptAudio}>{children}</InterruptAudioContext>
      {state.audioItem && (
        <PageBoundary fallback={null}>
          <MiniAudioPlayerView
            audioItem={state.audioItem}
            showPlayer={state.isMiniPlayerShown}
            onClose={session.closeMiniPlayer}
            onFinishedHideAnimation={session.onMiniPlayerHidden}
          />
        </PageBoundary>
      )}
    </AudioPlayerContext>
  )
}

let lastSession: AudioSession | undefined

/**
 * Android may recreate the activity while a story is loaded, for example after a change of the font size. The app then
 * mounts again in the same process. With a new session it would have no mini player for the story.
 */
function continueSession(options: AudioSessionOptions) {
  lastSession ??= new AudioSession(options)
  lastSession.options = options
  return lastSession
}

async function findNeighbours(client: ApolloClient, id: string) {
  const { data } = await client.query<FindAudioStoryByID>({
    query: FindAudioStoryByIDQuery.query,
    variables: { id },
    // Batched requests wait for a timer, and timers don't run while the app is in the background.
    context: { singleFetch: appState.current() !== 'active' },
  })
  return {
    prevAudioItem: toPlayableItem(data?.FindAudioStoryByID?.prevAudioStory),
    nextAudioItem: toPlayableItem(data?.FindAudioStoryByID?.nextAudioStory),
  }
}

async function updateDetailPage(fromID: string | null, id: string) {
  const navigation = await RouteNavigationService.getNavigationRef()
  const currentRoute = navigation.getCurrentRoute()
  if (currentRoute?.name === 'DetailAudioStory' && paramsOf(currentRoute).id === fromID) {
    navigation.navigate('DetailAudioStory', { id })
  }
}

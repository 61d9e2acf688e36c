import { useIsFocused } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native'
import type { Video as VideoRecord } from '@/core/data/types'
import type { AdEvent, VideoHandle } from '@/platform/video'
import { Icon, Image, PlayCover, useUikit, View } from '@/uikit'
import { fetchVMAP } from './fetchVMAP'
import { InternalVideo, type InternalVideoProps, type Playback } from './InternalVideo'

export interface AdSettings {
  adTagUrl: string
  /** The facts about the page that advertisers can target. */
  custParams?: ReadonlyMap<string, unknown>
}

export type PlayerEvent =
  | Playback
  | 'WATCHING'
  | 'RESUME'
  | `${'' | 'UN'}MUTED`
  | `SEEKED ${'FORWARD' | 'BACKWARD'}`
  | `AD ${'STARTED' | 'CLICKED' | 'SKIPPED' | 'STOPPED'}`

interface Props {
  video: VideoRecord
  refreshURL: InternalVideoProps['refreshURL']
  ad?: AdSettings
  /** Called with each event and the video's position. */
  handler: (action: PlayerEvent, seconds: number) => void
}

/** A video's poster, as large as its parent. The player and the ads are loaded when the reader presses it. */
export function ImaVideoPlayer({ video, refreshURL, ad, handler }: Props) {
  const { toCDN } = useUikit()
  const [stage, setStage] = useState<'covered' | 'preparing' | { adSource?: string }>('covered')
  // When another screen covers this one, the poster replaces the player. Otherwise the video would keep playing.
  const isFocused = useIsFocused()
  if (!isFocused && stage !== 'covered') setStage('covered')
  const ratio = video.orientation === 'LANDSCAPE' ? ([16, 9] as const) : ([9, 16] as const)
  const poster = toCDN(video.posterMedia?.externalURL, 'best', 420, ratio)
  if (typeof stage === 'object') {
    return (
      <Player
        video={video}
        refreshURL={refreshURL}
        poster={poster}
        adSource={stage.adSource}
        handler={handler}
        onFailure={() => setStage('covered')}
      />
    )
  }

  const play = async () => {
    setStage('preparing')
    setStage({ adSource: ad && (await fetchVMAP(ad.adTagUrl, ad.custParams)) })
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Putar"
      disabled={stage === 'preparing'}
      style={StyleSheet.absoluteFill}
      onPress={play}
    >
      <Image background={poster} style={{ width: '100%', height: '100%' }} />
      <View flexAlignItems="center" flexJustifyContent="center" style={StyleSheet.absoluteFill}>
        {stage === 'preparing' ? (
          <ActivityIndicator size="large" color="white" />
        ) : (
          <Icon name="video-play-button" size="display-large" />
        )}
      </View>
    </Pressable>
  )
}

interface PlayerProps extends Omit<Props, 'ad'> {
  poster: string
  adSource?: string
  onFailure: () => void
}

function Player({ video, refreshURL, poster, adSource, handler, onFailure }: PlayerProps) {
  const player = useRef<VideoHandle>(null)
  const position = useRef(0)
  const sendEvent = (action: PlayerEvent) => handler(action, position.current)
  const getInterval = (seconds: number) => Math.floor(seconds / SECONDS_BETWEEN_REPORTS)
  return (
    <InternalVideo
      player={player}
      refreshURL={refreshURL}
      onFailure={onFailure}
      uri={video.url ?? ''}
      posterUri={poster}
      adSource={adSource}
      controls={!video.stream}
      style={StyleSheet.absoluteFill}
      onPlaybackChange={sendEvent}
      onProgress={({ currentTime }) => {
        const hasReachedNextInterval =
          getInterval(currentTime) === getInterval(position.current) + 1
        position.current = currentTime
        if (hasReachedNextInterval) sendEvent('WATCHING')
      }}
      onSeek={({ from, to }) => handler(to < from ? 'SEEKED BACKWARD' : 'SEEKED FORWARD', to)}
      onMuteChange={isMuted => sendEvent(isMuted ? 'MUTED' : 'UNMUTED')}
      onAdEvent={event => adEvents[event].forEach(sendEvent)}
      // A live stream has no controls. It pauses when the headphones are disconnected, or for another video.
      pausedCover={video.stream && <PlayCover onPress={() => player.current?.resume()} />}
    />
  )
}

const SECONDS_BETWEEN_REPORTS = 10

const adEvents: Record<AdEvent, PlayerEvent[]> = {
  loaded: [],
  started: ['AD STARTED'],
  clicked: ['AD CLICKED'],
  skipped: ['AD SKIPPED'],
  stopped: ['AD STOPPED', 'RESUME'],
}

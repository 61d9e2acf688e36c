import { type RefObject, useEffect, useImperativeHandle, useRef } from 'react'
import SystemVideo, { type OnReceiveAdEventData, type VideoRef } from 'react-native-video'
import { appState } from '../appState'
import { pictureAddress } from '../images/pictureAddress'
import type { AdEvent, VideoProps } from './types'

export * from './types'

/** The library has a setting for it, which neither phone's player reads. */
export const canHidePlayButton = false

export function Video(props: VideoProps) {
  const { ref, uri, posterUri, adSource, contentFit = 'contain', onAdEvent, onError } = props
  const player = useRef<VideoRef>(null)
  const position = useRef(0)
  const volume = useRef<number>(undefined)
  const { isStopped, followStart } = useStayingStopped(player)
  useImperativeHandle(ref, () => ({
    pause: () => player.current?.pause(),
    resume: () => player.current?.resume(),
    seek: seconds => player.current?.seek(seconds),
  }))
  return (
    <SystemVideo
      ref={player}
      source={{
        uri,
        ad: adSource ? { type: 'csai', adTagUrl: addressOfAds(adSource) } : undefined,
      }}
      poster={
        posterUri
          ? { source: { uri: pictureAddress(posterUri) }, resizeMode: posterFits[contentFit] }
          : undefined
      }
      style={props.style}
      testID={props.testID}
      resizeMode={contentFit === 'fill' ? 'stretch' : contentFit}
      paused={props.paused}
      muted={props.muted}
      repeat={props.repeat}
      controls={props.controls}
      ignoreSilentSwitch="ignore"
      onLoad={({ duration, naturalSize: { width, height } }) =>
        props.onLoad?.({ duration, width, height })
      }
      onReadyForDisplay={props.onReadyForDisplay}
      onProgress={progress => {
        position.current = progress.currentTime
        props.onProgress?.({
          currentTime: progress.currentTime,
          playableDuration: progress.playableDuration,
          seekableDuration: progress.seekableDuration,
        })
      }}
      onPlaybackStateChanged={({ isPlaying, isSeeking }) => {
        isStopped.current = !isPlaying
        if (isPlaying) followStart()
        props.onPlaybackStateChanged?.({ isPlaying, isSeeking })
      }}
      onControlsVisibilityChange={({ isVisible }) => props.onControlsVisibilityChange?.(isVisible)}
      onSeek={({ seekTime }) => props.onSeek?.({ from: position.current, to: seekTime })}
      onVolumeChange={event => {
        const isMuted = event.volume === 0
        const wasMuted = volume.current === 0
        if (volume.current !== undefined && isMuted !== wasMuted) props.onMuteChange?.(isMuted)
        volume.current = event.volume
      }}
      onBuffer={({ isBuffering }) => {
        // A wait for data looks like a stop at first.
        if (isBuffering) isStopped.current = false
        props.onBuffer?.(isBuffering)
      }}
      onReceiveAdEvent={({ event }) => {
        const name = adEvents[event as SystemAdEvent]
        if (name) onAdEvent?.(name)
      }}
      onEnd={props.onEnd}
      onError={({ error }) => {
        const message = error.errorString ?? error.localizedDescription ?? 'unknown'
        onError?.({ message, isUnauthorized: /\b(401|403)\b/.test(JSON.stringify(error)) })
      }}
    />
  )
}

/**
 * When the app comes back, Android's player starts whatever it wasn't told to pause, and only that. It
 * doesn't know what the reader has stopped and started with the built-in controls.
 */
function useStayingStopped(player: RefObject<VideoRef | null>) {
  const isStopped = useRef(false)
  const isHeld = useRef(false)
  useEffect(
    () =>
      appState.onChange(state => {
        if (state === 'active' || !isStopped.current) return
        player.current?.pause()
        isHeld.current = true
      }),
    [player],
  )
  const followStart = () => {
    if (isHeld.current) player.current?.resume()
    isHeld.current = false
  }
  return { isStopped, followStart }
}

const posterFits = { contain: 'contain', cover: 'cover', fill: 'stretch' } as const

type SystemAdEvent = NonNullable<OnReceiveAdEventData['event']> | 'CLICKED'

const adEvents: { [Name in SystemAdEvent]?: AdEvent } = {
  LOADED: 'loaded',
  STARTED: 'started',
  CLICK: 'clicked',
  // Android's name of it, which the library forgot.
  CLICKED: 'clicked',
  SKIPPED: 'skipped',
  ALL_ADS_COMPLETED: 'stopped',
}

/**
 * The player takes an address only, and reads a document from a data address. It decodes such an
 * address twice and splits it at every comma, which only Base64 survives.
 */
const addressOfAds = (source: string) =>
  source.trimStart().startsWith('<') ? `data:text/xml;base64,${btoa(utf8Of(source))}` : source

/** Each byte as a letter, the only letters that `btoa` knows. */
const utf8Of = (text: string) =>
  encodeURIComponent(text).replace(/%(..)/g, (_, byte) =>
    String.fromCharCode(Number.parseInt(byte, 16)),
  )

import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useReconnection } from '@/platform/network/useReconnection'
import type { VideoHandle, VideoProps } from '@/platform/video'
import type { ActionResult, VideoActionName } from './verticalVideoItem'

interface Options {
  path: string
  isCurrent: boolean
  isScreenVisible: boolean
  onAction: (action: { actionName: VideoActionName; currentTime: number }) => ActionResult
}

const SECONDS_BETWEEN_REPORTS = 5

/** Plays a video of the pager in a loop, and calls `onAction` for its playback events. */
export function useSlidePlayback({ path, isCurrent, isScreenVisible, onAction }: Options) {
  const player = useRef<VideoHandle>(null)
  const [isPaused, setPaused] = useState(false)
  /** Paused, but not by the reader: a browser has blocked autoplay with sound, or there is a phone call. */
  const [isInterrupted, setInterrupted] = useState(false)
  const [isBuffering, setIsBuffering] = useState(true)
  const [failedPath, setFailedPath] = useState<string>()
  const [isRefreshingURL, setRefreshingURL] = useState(false)
  const [attempt, setAttempt] = useState(0)
  const [mayReplacePlayer, setMayReplacePlayer] = useState(false)
  const [position, setPosition] = useState(0)
  const wasPlaying = useRef(false)
  // A broken video gets only one new URL. Otherwise, if each response has a different URL, it would fetch new ones for
  // ever.
  const mayRefreshURL = useRef(true)
  const shouldPlay = isCurrent && isScreenVisible && !isPaused

  const sendAction = (actionName: VideoActionName) =>
    onAction({ actionName, currentTime: Math.ceil(position) })
  const refreshURL = async () => {
    if (!mayRefreshURL.current) return
    mayRefreshURL.current = false
    setRefreshingURL(true)
    await sendAction('UNAUTHORIZED')
    setRefreshingURL(false)
  }

  const sendStarted = useEffectEvent(() => sendAction('STARTED'))
  useEffect(() => {
    if (!isCurrent) return
    sendStarted()
    return () => {
      player.current?.seek(0)
      setPosition(0)
      setPaused(false)
      // If the reader returns before the start has loaded, the player reports that it plays only with `isSeeking`.
      setInterrupted(false)
    }
  }, [isCurrent])

  const fetchMissingURL = useEffectEvent(refreshURL)
  useEffect(() => {
    if (!path) fetchMissingURL()
  }, [path])

  const reload = () => {
    setFailedPath(undefined)
    setIsBuffering(true)
    setPosition(0)
    setAttempt(before => before + 1)
  }
  // Retries the neighbours of the current video, too. They may have failed before the reader has seen them.
  useReconnection(failedPath === path, () => {
    mayRefreshURL.current = true
    reload()
  })

  // Android takes the decoder of a paused video when another app needs it. The player then fails, sometimes only when the
  // reader returns, and only a new one can play. So the first failure after each time out of sight is retried.
  const isShown = isCurrent && isScreenVisible
  const hasPlayerFailed = !isRefreshingURL && failedPath === path
  if (!isShown && !mayReplacePlayer) setMayReplacePlayer(true)
  if (isShown && mayReplacePlayer && hasPlayerFailed) {
    setMayReplacePlayer(false)
    reload()
  }

  const videoProps: VideoProps = {
    ref: player,
    uri: path,
    repeat: true,
    paused: !shouldPlay,
    onReadyForDisplay() {
      mayRefreshURL.current = true
      setIsBuffering(false)
    },
    onBuffer: setIsBuffering,
    onPlaybackStateChanged({ isPlaying, isSeeking }) {
      if (isSeeking) return
      setInterrupted(shouldPlay && !isPlaying)
      // The native player also reports a pause while it is buffering.
      if (isPlaying === wasPlaying.current || (shouldPlay && !isPlaying)) return
      wasPlaying.current = isPlaying
      sendAction(isPlaying ? 'PLAYING' : 'PAUSED')
    },
    onProgress({ currentTime }) {
      if (!isCurrent) return
      const getInterval = (seconds: number) => Math.floor(seconds / SECONDS_BETWEEN_REPORTS)
      if (getInterval(currentTime) > getInterval(position)) sendAction('WATCHING')
      // A browser has no event for the end of a loop, but only a loop moves the position back.
      if (currentTime < position - 1) {
        sendAction('ENDED')
        sendAction('REPEAT')
      }
      setPosition(currentTime)
    },
    onError({ isUnauthorized }) {
      setFailedPath(path)
      if (isUnauthorized) refreshURL()
    },
  }

  const hasFailed = (!path && !isRefreshingURL) || (hasPlayerFailed && !mayReplacePlayer)
  const isStopped = isPaused || (isInterrupted && !isBuffering)
  return {
    videoProps,
    /** The `key` of the player. It changes with each retry, so that the player remounts. */
    attempt,
    position,
    isStopped,
    isBuffering: (isBuffering || isRefreshingURL) && shouldPlay,
    hasFailed,
    hasLoadEnded: !isBuffering || hasFailed,
    togglePlay() {
      setPaused(!isStopped)
      if (isStopped) player.current?.resume()
    },
    retry() {
      sendAction('UNAUTHORIZED')
      reload()
    },
  }
}

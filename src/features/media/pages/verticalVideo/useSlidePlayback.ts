import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useReconnection } from '@/platform/network/useReconnection'
import type { VideoHandle, VideoProps } from '@/platform/video'
import type { ActionResult, VideoActionName } from './verticalVideoItem'

interface Options {
  path: string
  isCurrent: boolean
  isSeen: boolean
  onAction: (action: { actionName: VideoActionName; currentTime: number }) => ActionResult
}

const SECONDS_BETWEEN_REPORTS = 5

/** Plays a video of the pager in a loop, and reports its events. */
export function useSlidePlayback({ path, isCurrent, isSeen, onAction }: Options) {
  const player = useRef<VideoHandle>(null)
  const [isPaused, setPaused] = useState(false)
  /** Paused, but not by the reader: a browser has blocked autoplay with sound, or there is a phone call. */
  const [isHalted, setHalted] = useState(false)
  const [isWaiting, setWaiting] = useState(true)
  const [failedPath, setFailedPath] = useState<string>()
  const [isRenewing, setRenewing] = useState(false)
  const [attempt, setAttempt] = useState(0)
  const [position, setPosition] = useState(0)
  const wasPlaying = useRef(false)
  // A broken video gets only one new URL. Otherwise, if each response has a different URL, it would fetch new ones for
  // ever.
  const mayRenew = useRef(true)
  const shouldPlay = isCurrent && isSeen && !isPaused

  const report = (actionName: VideoActionName) =>
    onAction({ actionName, currentTime: Math.ceil(position) })
  const renew = async () => {
    if (!mayRenew.current) return
    mayRenew.current = false
    setRenewing(true)
    await report('UNAUTHORIZED')
    setRenewing(false)
  }

  const announce = useEffectEvent(() => report('STARTED'))
  useEffect(() => {
    if (!isCurrent) return
    announce()
    return () => {
      player.current?.seek(0)
      setPosition(0)
      setPaused(false)
    }
  }, [isCurrent])

  const fetchNewURL = useEffectEvent(renew)
  useEffect(() => {
    if (!path) fetchNewURL()
  }, [path])

  const loadAgain = () => {
    setFailedPath(undefined)
    setWaiting(true)
    setAttempt(before => before + 1)
  }
  // Retries the neighbours of the current video, too. They may have failed before the reader has seen them.
  useReconnection(failedPath === path, () => {
    mayRenew.current = true
    loadAgain()
  })

  const videoProps: VideoProps = {
    ref: player,
    uri: path,
    repeat: true,
    paused: !shouldPlay,
    onReadyForDisplay() {
      mayRenew.current = true
      setWaiting(false)
    },
    onBuffer: setWaiting,
    onPlaybackStateChanged({ isPlaying, isSeeking }) {
      if (isSeeking) return
      setHalted(shouldPlay && !isPlaying)
      // The native player also reports a pause while it is buffering.
      if (isPlaying === wasPlaying.current || (shouldPlay && !isPlaying)) return
      wasPlaying.current = isPlaying
      report(isPlaying ? 'PLAYING' : 'PAUSED')
    },
    onProgress({ currentTime }) {
      if (!isCurrent) return
      const stretchOf = (seconds: number) => Math.floor(seconds / SECONDS_BETWEEN_REPORTS)
      if (stretchOf(currentTime) > stretchOf(position)) report('WATCHING')
      // A browser has no event for the end of a loop, but only a loop moves the position back.
      if (currentTime < position - 1) {
        report('ENDED')
        report('REPEAT')
      }
      setPosition(currentTime)
    },
    onError({ isUnauthorized }) {
      setFailedPath(path)
      if (isUnauthorized) renew()
    },
  }

  const hasFailed = !isRenewing && (!path || failedPath === path)
  const isStopped = isPaused || (isHalted && !isWaiting)
  return {
    videoProps,
    /** For the player's `key`, so that `retry` creates a new one. */
    attempt,
    position,
    isStopped,
    isWaiting: (isWaiting || isRenewing) && shouldPlay,
    hasFailed,
    isSettled: !isWaiting || hasFailed,
    togglePlay() {
      setPaused(!isStopped)
      if (isStopped) player.current?.resume()
    },
    retry() {
      report('UNAUTHORIZED')
      loadAgain()
    },
  }
}

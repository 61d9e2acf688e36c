import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useReconnection } from '@/platform/network/useReconnection'
import type { VideoHandle, VideoProps } from '@/platform/video'
import type { ActionAnswer, VideoActionName } from './verticalVideoItem'

interface Options {
  path: string
  isCurrent: boolean
  isSeen: boolean
  onAction: (action: { actionName: VideoActionName; currentTime: number }) => ActionAnswer
}

const SECONDS_BETWEEN_REPORTS = 5

/** Plays one video of the pager in a loop, and tells what happens to it. */
export function useSlidePlayback({ path, isCurrent, isSeen, onAction }: Options) {
  const player = useRef<VideoHandle>(null)
  const [isPaused, setPaused] = useState(false)
  /** Not by our wish: a browser refuses to start sound by itself, or a call has come in. */
  const [isHalted, setHalted] = useState(false)
  const [isWaiting, setWaiting] = useState(true)
  const [failedPath, setFailedPath] = useState<string>()
  const [isRenewing, setRenewing] = useState(false)
  const [attempt, setAttempt] = useState(0)
  const [position, setPosition] = useState(0)
  const wasPlaying = useRef(false)
  // A server that signs every answer anew would otherwise be asked for ever for a broken video.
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

  const askForAddress = useEffectEvent(renew)
  useEffect(() => {
    if (!path) askForAddress()
  }, [path])

  const loadAgain = () => {
    setFailedPath(undefined)
    setWaiting(true)
    setAttempt(before => before + 1)
  }
  // The neighbours have failed too, before the reader came to them.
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
      // To the phone's player, waiting for data is a pause too.
      if (isPlaying === wasPlaying.current || (shouldPlay && !isPlaying)) return
      wasPlaying.current = isPlaying
      report(isPlaying ? 'PLAYING' : 'PAUSED')
    },
    onProgress({ currentTime }) {
      if (!isCurrent) return
      const stretchOf = (seconds: number) => Math.floor(seconds / SECONDS_BETWEEN_REPORTS)
      if (stretchOf(currentTime) > stretchOf(position)) report('WATCHING')
      // A browser doesn't tell the end of a loop, but nothing else goes back.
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
    /** Another one needs a new player. */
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

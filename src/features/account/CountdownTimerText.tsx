import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { Text, useTheme } from '@/uikit'

interface Props {
  second: number
  onTimerFinished: () => void
  autoRun?: boolean
  /** Renders the time in place of the default text. */
  children?: (time: string) => ReactNode
}

/** Counts down from `second` while `autoRun` is set, and calls `onTimerFinished` at the end. */
export function CountdownTimerText({ second, onTimerFinished, autoRun = true, children }: Props) {
  const { common } = useTheme()
  const [shown, setShown] = useState(second)
  const finish = useEffectEvent(onTimerFinished)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of `second` doesn't restart the countdown
  useEffect(() => {
    if (!autoRun) return
    const start = Date.now()
    const timer = setInterval(() => {
      // A phone pauses timers while the app is in the background, for example while the reader looks for the code. So
      // the time left is computed from the clock.
      const passed = Math.round((Date.now() - start) / 1000)
      setShown(Math.max(second - passed + 1, 1))
      if (passed < second) return
      clearInterval(timer)
      finish()
    }, 1000)
    return () => clearInterval(timer)
  }, [autoRun])

  const time = [shown / 60, shown % 60]
    .map(part => String(Math.floor(part)).padStart(2, '0'))
    .join(':')
  if (children) return children(time)
  return <Text size="small" color={common.component.subText}>{`${time} detik`}</Text>
}

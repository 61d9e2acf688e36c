import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { Text, useTheme } from '@/uikit'

interface Props {
  second: number
  onTimerFinished: () => void
  autoRun?: boolean
  /** Draws the time in its own way. */
  children?: (time: string) => ReactNode
}

/** Counts the seconds down while it runs, and says when they are over. */
export function CountdownTimerText({ second, onTimerFinished, autoRun = true, children }: Props) {
  const { common } = useTheme()
  const [shown, setShown] = useState(second)
  const finish = useEffectEvent(onTimerFinished)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a run keeps the seconds it began with
  useEffect(() => {
    if (!autoRun) return
    const start = Date.now()
    const timer = setInterval(() => {
      // A phone stops its timers while the reader looks for the code, so the clock decides.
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

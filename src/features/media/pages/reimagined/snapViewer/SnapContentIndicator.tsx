import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { colors } from '@/uikit2'

interface Props {
  /** Undefined for the items after the current one. */
  status?: 'RUNNING' | 'FINISHED'
  /** Whether this snap is the active page. */
  shouldRunIndicator: boolean
  isPauseIndicator: boolean
  onFinished: () => void
}

/** How long each item is shown, in milliseconds. */
const ITEM_TIME = 15_000

/** The progress bar of an item. When the running bar is full, the viewer goes to the next item. */
export function SnapContentIndicator({ status, shouldRunIndicator, ...props }: Props) {
  return (
    <View style={styles.track} testID={`snap-bar-${status ?? 'WAITING'}`}>
      {status === 'FINISHED' && <View style={styles.bar} />}
      {status === 'RUNNING' && shouldRunIndicator && <RunningBar {...props} />}
    </View>
  )
}

function RunningBar({
  isPauseIndicator,
  onFinished,
}: Pick<Props, 'isPauseIndicator' | 'onFinished'>) {
  const [progress] = useState(() => new Animated.Value(0))
  const timeShown = useRef(0)
  const finish = useEffectEvent(onFinished)
  useEffect(() => {
    if (isPauseIndicator) return
    const startedAt = Date.now()
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: Math.max(0, ITEM_TIME - timeShown.current),
      easing: Easing.linear,
      useNativeDriver: true,
    })
    animation.start(({ finished }) => finished && finish())
    return () => {
      animation.stop()
      timeShown.current += Date.now() - startedAt
    }
  }, [isPauseIndicator, progress])
  return <Animated.View style={[styles.bar, { transform: [{ scaleX: progress }] }]} />
}

const styles = StyleSheet.create({
  track: {
    flex: 1,
    height: 3,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: colors.gray20,
  },
  bar: { flex: 1, backgroundColor: colors.cyan60, transformOrigin: 'left' },
})

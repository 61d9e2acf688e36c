import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { colors } from '@/uikit2'

interface Props {
  /** None for the items still to come. */
  status?: 'RUNNING' | 'FINISHED'
  /** Its page is the active one. */
  shouldRunIndicator: boolean
  isPauseIndicator: boolean
  onFinished: () => void
}

/** How long each item shows, in milliseconds. */
const ITEM_TIME = 15_000

/** The bar of one item. The running one is also the viewer's clock. */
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
    const run = Animated.timing(progress, {
      toValue: 1,
      duration: Math.max(0, ITEM_TIME - timeShown.current),
      easing: Easing.linear,
      useNativeDriver: true,
    })
    run.start(({ finished }) => finished && finish())
    return () => {
      run.stop()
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

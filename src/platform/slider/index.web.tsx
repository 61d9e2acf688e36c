import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SliderProps } from './types'

export * from './types'

/** An invisible range input of the browser, on top of views that look like the phone's slider. */
export function Slider(props: SliderProps) {
  const { value, maximum, disabled, color, restColor } = props
  const input = useRef<HTMLInputElement>(null)
  const [isMoving, setMoving] = useState(false)

  const move = (to: number) => {
    if (!isMoving) props.onStart?.(value)
    setMoving(true)
    props.onChange?.(to)
  }
  const end = useEffectEvent((at: number) => {
    setMoving(false)
    props.onEnd?.(at)
  })
  useEffect(() => {
    const element = input.current
    // The DOM event "change" is fired once, when the thumb is released. React's `onChange` is called for every move.
    const listener = () => element && end(Number(element.value))
    element?.addEventListener('change', listener)
    return () => element?.removeEventListener('change', listener)
  }, [])

  const share = maximum > 0 ? Math.min(1, Math.max(0, value / maximum)) : 0
  return (
    <View style={[styles.box, props.hasSideSpace && styles.withSpace]}>
      <View style={[styles.track, { backgroundColor: restColor }]}>
        <View style={{ width: `${share * 100}%`, height: '100%', backgroundColor: color }} />
      </View>
      <View style={styles.thumbPath}>
        <View style={[styles.thumb, { left: `${share * 100}%`, backgroundColor: color }]} />
      </View>
      <input
        ref={input}
        data-testid={props.testID}
        aria-label={props.label}
        type="range"
        min={0}
        max={maximum}
        value={value}
        disabled={disabled}
        onChange={({ currentTarget }) => move(Number(currentTarget.value))}
        style={{ margin: 0, width: '100%', height: '100%', opacity: 0 }}
      />
    </View>
  )
}

const thumb = 16

const styles = StyleSheet.create({
  box: { height: 40, justifyContent: 'center' },
  withSpace: { marginHorizontal: 12 },
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
  },
  // The centre of the thumb can't reach the ends of the track.
  thumbPath: { position: 'absolute', left: 0, right: thumb, height: thumb },
  thumb: { position: 'absolute', width: thumb, height: thumb, borderRadius: thumb / 2 },
})

import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Platform, StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'

interface RowState {
  isDragged: boolean
  /** Wraps the part of the row by which it can be dragged. */
  asHandle: (handle: ReactNode) => ReactNode
}

interface Props<Item> {
  items: Item[]
  rowHeight: number
  renderItem: (item: Item, state: RowState) => ReactNode
  /** Also called if the row is dropped at its old position. */
  onDragEnd: (items: Item[]) => void
}

const LONG_PRESS = 50

/** A short list with rows of the same height, which can be reordered by dragging. */
export function ReorderableList<Item extends { id: string }>(props: Props<Item>) {
  const { items, rowHeight, renderItem, onDragEnd } = props
  const [drag, setDrag] = useState<{ from: number; to: number } | null>(null)
  const order = drag ? move(items, drag.from, drag.to) : items

  return (
    <View style={{ height: items.length * rowHeight }}>
      {items.map((item, from) => (
        <Row
          key={`draggable-item-${item.id}`}
          height={rowHeight}
          firstPlace={from}
          place={order.indexOf(item)}
          lastPlace={items.length - 1}
          isDragged={drag?.from === from}
          onDrag={to => setDrag(before => (before?.to === to ? before : { from, to }))}
          onDrop={to => {
            setDrag(null)
            onDragEnd(move(items, from, to))
          }}
          render={state => renderItem(item, state)}
        />
      ))}
    </View>
  )
}

function move<Item>(items: Item[], from: number, to: number) {
  const moved = [...items]
  moved.splice(to, 0, ...moved.splice(from, 1))
  return moved
}

interface RowProps {
  height: number
  /** The index of the row before the drag. */
  firstPlace: number
  place: number
  lastPlace: number
  isDragged: boolean
  onDrag: (place: number) => void
  onDrop: (place: number) => void
  render: (state: RowState) => ReactNode
}

function Row(props: RowProps) {
  const { height, firstPlace, place, lastPlace, isDragged, onDrag, onDrop, render } = props
  const [top] = useState(() => new Animated.Value(place * height))
  useEffect(() => {
    if (isDragged) return
    const glide = Animated.timing(top, {
      toValue: place * height,
      duration: 150,
      useNativeDriver: Platform.OS !== 'web',
    })
    glide.start()
    return () => glide.stop()
  }, [top, place, height, isDragged])

  const topAfter = (distance: number) =>
    Math.min(Math.max(firstPlace * height + distance, 0), lastPlace * height)
  const placeAfter = (distance: number) => Math.round(topAfter(distance) / height)
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activateAfterLongPress(LONG_PRESS)
    .onStart(() => onDrag(firstPlace))
    .onUpdate(({ translationY }) => {
      top.setValue(topAfter(translationY))
      onDrag(placeAfter(translationY))
    })
    .onEnd(({ translationY }) => onDrop(placeAfter(translationY)))

  const asHandle = (handle: ReactNode) => (
    <GestureDetector gesture={drag}>
      <View collapsable={false}>{handle}</View>
    </GestureDetector>
  )
  return (
    <Animated.View
      testID={isDragged ? 'dragged-row' : undefined}
      style={[styles.row, isDragged && styles.lifted, { transform: [{ translateY: top }] }]}
    >
      {render({ isDragged, asHandle })}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, left: 0, right: 0 },
  lifted: { zIndex: 1 },
})

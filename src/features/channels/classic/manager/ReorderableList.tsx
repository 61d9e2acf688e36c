import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Platform, StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'

interface RowState {
  isDragged: boolean
  /** Wraps the part of the row by which it can be dragged. */
  wrapDragHandle: (handle: ReactNode) => ReactNode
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
  const order = drag ? moveItem(items, drag.from, drag.to) : items

  return (
    <View style={{ height: items.length * rowHeight }}>
      {items.map((item, from) => (
        <Row
          key={`draggable-item-${item.id}`}
          height={rowHeight}
          initialIndex={from}
          index={order.indexOf(item)}
          lastIndex={items.length - 1}
          isDragged={drag?.from === from}
          onDrag={to => setDrag(before => (before?.to === to ? before : { from, to }))}
          onDrop={to => {
            setDrag(null)
            onDragEnd(moveItem(items, from, to))
          }}
          render={state => renderItem(item, state)}
        />
      ))}
    </View>
  )
}

function moveItem<Item>(items: Item[], from: number, to: number) {
  const reordered = [...items]
  reordered.splice(to, 0, ...reordered.splice(from, 1))
  return reordered
}

interface RowProps {
  height: number
  /** The row's index in `items`, which stays the same during a drag. */
  initialIndex: number
  index: number
  lastIndex: number
  isDragged: boolean
  onDrag: (index: number) => void
  onDrop: (index: number) => void
  render: (state: RowState) => ReactNode
}

function Row(props: RowProps) {
  const { height, initialIndex, index, lastIndex, isDragged, onDrag, onDrop, render } = props
  const [top] = useState(() => new Animated.Value(index * height))
  useEffect(() => {
    if (isDragged) return
    const animation = Animated.timing(top, {
      toValue: index * height,
      duration: 150,
      useNativeDriver: Platform.OS !== 'web',
    })
    animation.start()
    return () => animation.stop()
  }, [top, index, height, isDragged])

  const getTopAfterDrag = (distance: number) =>
    Math.min(Math.max(initialIndex * height + distance, 0), lastIndex * height)
  const getIndexAfterDrag = (distance: number) => Math.round(getTopAfterDrag(distance) / height)
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activateAfterLongPress(LONG_PRESS)
    .onStart(() => onDrag(initialIndex))
    .onUpdate(({ translationY }) => {
      top.setValue(getTopAfterDrag(translationY))
      onDrag(getIndexAfterDrag(translationY))
    })
    .onEnd(({ translationY }) => onDrop(getIndexAfterDrag(translationY)))

  const wrapDragHandle = (handle: ReactNode) => (
    <GestureDetector gesture={drag}>
      <View collapsable={false}>{handle}</View>
    </GestureDetector>
  )
  return (
    <Animated.View
      testID={isDragged ? 'dragged-row' : undefined}
      style={[styles.row, isDragged && styles.lifted, { transform: [{ translateY: top }] }]}
    >
      {render({ isDragged, wrapDragHandle })}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, left: 0, right: 0 },
  lifted: { zIndex: 1 },
})

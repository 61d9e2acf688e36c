import { Children, type ReactNode } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'

/**
 * A choice's button and its result have the same height, so that nothing moves when the results replace the choices.
 */
export const CHOICE_HEIGHT = 32
export const CHOICE_GAP = 6

interface Props {
  shouldScroll?: boolean
  children?: ReactNode
}

const LINE_HEIGHT = 18

/** The height of four rows. With more rows, half of the fourth is hidden, to show that they scroll. */
function getMaxHeight(rows: number, fontScale: number) {
  const row = CHOICE_HEIGHT + LINE_HEIGHT * Math.max(fontScale - 1, 0)
  return (rows > 4 ? 3.5 : 4) * row + 3 * CHOICE_GAP
}

/** The rows of a poll, one below the other. */
export function PollingScrollWrapper({ shouldScroll, children }: Props) {
  const { fontScale } = useWindowDimensions()
  const rows = <View style={{ gap: CHOICE_GAP }}>{children}</View>
  if (!shouldScroll) return rows
  const maxHeight = getMaxHeight(Children.count(children), fontScale)
  return (
    <ScrollView style={{ maxHeight }} nestedScrollEnabled bounces={false}>
      {rows}
    </ScrollView>
  )
}

import { Children, type ReactNode } from 'react'
import { ScrollView, View } from 'react-native'

/** Of a button and of a bar alike, so that nothing moves when the results take the choices' place. */
export const CHOICE_HEIGHT = 32
export const CHOICE_GAP = 6

interface Props {
  shouldScroll?: boolean
  children?: ReactNode
}

/** Of four rows. When there are more, half of the fourth says that they scroll. */
const getMaxHeight = (rows: number) => (rows > 4 ? 3.5 : 4) * CHOICE_HEIGHT + 3 * CHOICE_GAP

/** The rows of a poll, one under the other. */
export function PollingScrollWrapper({ shouldScroll, children }: Props) {
  const rows = <View style={{ gap: CHOICE_GAP }}>{children}</View>
  if (!shouldScroll) return rows
  const maxHeight = getMaxHeight(Children.count(children))
  return (
    <ScrollView style={{ maxHeight }} nestedScrollEnabled bounces={false}>
      {rows}
    </ScrollView>
  )
}

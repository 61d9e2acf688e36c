import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'

/** Of a button and of a bar alike, so that nothing moves when the results take the choices' place. */
export const CHOICE_HEIGHT = 36

interface Props {
  shouldScroll?: boolean
  children?: ReactNode
}

/** The rows of a poll, one under the other. Where they scroll, a part of the fourth says so. */
export function PollingScrollWrapper({ shouldScroll, children }: Props) {
  const rows = <View style={{ gap: 6 }}>{children}</View>
  if (!shouldScroll) return rows
  return (
    <ScrollView style={{ maxHeight: 146 }} nestedScrollEnabled bounces={false}>
      {rows}
    </ScrollView>
  )
}

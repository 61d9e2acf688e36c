import { startTransition, useEffect, useState } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

type ScrollEvent = Parameters<NonNullable<ScrollViewProps['onScroll']>>[0]

/** Points between two reports. Who moves faster would outrun rows that are drawn in steps. */
const FLUNG = 200

/**
 * Has a recycling list draw the rows that come into reach in short steps, between which the app answers.
 * Meanwhile the list hears of no further scrolling: any other redraw would take its next rows along and
 * draw them without a pause.
 */
export function PatientScrollView({ onScroll, ...props }: ScrollViewProps) {
  'use no memo'
  const [list] = useState(() => ({
    isDrawing: false,
    told: 0,
    latest: undefined as ScrollEvent | undefined,
  }))
  // The list draws this view anew with its rows, so it knows when they are being drawn.
  list.isDrawing = true

  function report(event: ScrollEvent) {
    const { y } = event.nativeEvent.contentOffset
    const isFlung = Math.abs(y - list.told) > FLUNG
    list.latest = list.isDrawing && !isFlung ? event : undefined
    if (list.latest) return
    list.told = y
    if (isFlung) onScroll?.(event)
    else startTransition(() => onScroll?.(event))
  }

  useEffect(() => {
    list.isDrawing = false
    if (list.latest) report(list.latest)
  })

  return <ScrollView {...props} onScroll={report} />
}

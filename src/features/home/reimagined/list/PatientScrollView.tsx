import { startTransition, useEffect, useState } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

type ScrollEvent = Parameters<NonNullable<ScrollViewProps['onScroll']>>[0]

/** Points in a millisecond. Who moves faster would outrun rows that are drawn in steps. */
const FLUNG = 4

/**
 * Points that the reader may be ahead of the list, which draws further ahead than that while it goes down. On
 * the way up it corrects the reader's place by the one that it knows of, and so must know that better.
 */
const REACH = { down: 450, up: 300 }

/** Points behind the reader from which on the list leaves rows out that nobody has seen. */
const LOST = 600

/** Points that bring no more than one further row into reach. */
const STEP = 150

/**
 * Points below the window that a list which goes down has drawn anyway: it draws 1.4 times `DRAW_DISTANCE`
 * ahead. Those rows can wait while it catches up.
 */
const AHEAD = 450

/** Milliseconds between two reports on the way down. Each has the list look for rows that came into reach. */
const PAUSE = 32

/** Milliseconds after which a drawing may have been given up. */
const LONG_DRAWING = 250

/** More than the milliseconds for which a list heeds no scrolling after rows have come in above the reader. */
const DEAF = 150

/** For every list in this view. Left to itself, a list draws half as far ahead on a phone. */
export const DRAW_DISTANCE = 500

/**
 * Has a recycling list draw the rows that come into reach in short steps, between which the app answers.
 * Meanwhile the list hears of no further scrolling: any other redraw would take its next rows along and
 * draw them without a pause.
 */
export function PatientScrollView({ onScroll, ...props }: ScrollViewProps) {
  'use no memo'
  const [list] = useState(() => ({
    drawing: undefined as object | undefined,
    told: 0,
    at: { y: 0, time: 0 },
    isFlung: false,
    latest: undefined as ScrollEvent | undefined,
    timer: undefined as ReturnType<typeof setTimeout> | undefined,
    echo: undefined as ReturnType<typeof setTimeout> | undefined,
  }))
  const [, drawAgain] = useState({})
  // The list draws this view anew with its rows, so it knows when they are being drawn.
  const drawing = {}
  list.drawing = drawing

  function follow(event: ScrollEvent) {
    const { y } = event.nativeEvent.contentOffset
    const time = performance.now()
    const duration = time - list.at.time
    // Reports that had to wait come in a bunch.
    if (duration > 40) {
      // A jump after a rest is fast, too.
      list.isFlung = Math.abs(y - list.at.y) > FLUNG * Math.min(duration, 100)
      list.at = { y, time }
    }
    const isDown = y > list.told
    const isLate = Math.abs(y - list.told) > (isDown ? REACH.down : REACH.up)
    // React Native empties an event as soon as it has been handled.
    list.latest = { ...event }
    if (isLate || list.isFlung || !(isDown || list.drawing)) return advance(isLate)
    if (!list.drawing && list.timer) return
    clearTimeout(list.timer)
    list.timer = setTimeout(goOn, list.drawing ? LONG_DRAWING : PAUSE)
  }

  function goOn() {
    list.timer = undefined
    if (!list.latest) return
    if (!list.drawing) return advance()
    // React tells nobody when it has thrown a drawing away for good. It won't do so with this one.
    startTransition(() => drawAgain({}))
  }

  function advance(isLate = false) {
    const { latest, isFlung, told } = list
    if (!latest) return
    const { nativeEvent } = latest
    const { y } = nativeEvent.contentOffset
    const distance = Math.abs(y - told)
    const isLost = isFlung || distance > LOST
    const direction = Math.sign(y - told)
    const isThere = isLost ? direction < 0 || distance <= AHEAD : distance <= STEP
    if (isThere) list.told = y
    else list.told = isLost ? y - AHEAD : told + direction * STEP
    if (isThere) list.latest = undefined
    const contentOffset = { ...nativeEvent.contentOffset, y: list.told }
    const report = () => {
      onScroll?.({ ...latest, nativeEvent: { ...nativeEvent, contentOffset } })
      if (!isThere) drawAgain({})
    }
    if (isLate || isLost) report()
    else startTransition(report)
    clearTimeout(list.echo)
    if (isThere) list.echo = setTimeout(() => startTransition(report), DEAF)
  }

  useEffect(
    () => () => {
      clearTimeout(list.timer)
      clearTimeout(list.echo)
    },
    [list],
  )

  useEffect(() => {
    // The list may still have to move the rows that it has just measured. Rows that it hears of before that
    // would be drawn in the same go.
    const timer = setTimeout(() => {
      // The next drawing may have begun.
      if (list.drawing !== drawing) return
      list.drawing = undefined
      clearTimeout(list.timer)
      list.timer = undefined
      advance()
    })
    return () => clearTimeout(timer)
  })

  return <ScrollView {...props} onScroll={follow} />
}

import { useEffect, useState } from 'react'

/**
 * Lets rows that are added to a list come in a few at a time, each time in a task of their own, so that
 * the app can answer in between.
 */
export function useArrivingRows<Row>(rows: readonly Row[], step = 1) {
  const [shown, setShown] = useState(rows)
  const count = shown.length
  const isArriving = rows.length > count && rows[count - 1] === shown[count - 1]
  if (!isArriving && shown !== rows) setShown(rows)

  useEffect(() => {
    if (!isArriving) return
    const next = count + step
    const timer = setTimeout(() => setShown(next < rows.length ? rows.slice(0, next) : rows))
    return () => clearTimeout(timer)
  }, [isArriving, count, rows, step])

  return { shown: isArriving ? shown : rows, isArriving }
}

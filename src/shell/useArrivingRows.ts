import { useEffect, useState } from 'react'

/**
 * Lets rows that are added to a list come in a task of their own: reading the server's answer and drawing
 * its first card would make one long task.
 */
export function useArrivingRows<Row>(rows: readonly Row[]) {
  const [shown, setShown] = useState(rows)
  const isArriving = rows.length > shown.length && rows[shown.length - 1] === shown.at(-1)
  if (!isArriving && shown !== rows) setShown(rows)

  useEffect(() => {
    if (!isArriving) return
    const timer = setTimeout(() => setShown(rows))
    return () => clearTimeout(timer)
  }, [isArriving, rows])

  return { shown: isArriving ? shown : rows, isArriving }
}

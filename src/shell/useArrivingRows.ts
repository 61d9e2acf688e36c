import { startTransition, useEffect, useState } from 'react'

/**
 * Lets rows that are added to a list come after the server's answer has been read, and in short steps:
 * else its first card would make one long task with it.
 */
export function useArrivingRows<Row>(rows: readonly Row[]) {
  const [shown, setShown] = useState(rows)
  const isArriving = rows.length > shown.length && rows[shown.length - 1] === shown.at(-1)
  if (!isArriving && shown !== rows) setShown(rows)

  useEffect(() => {
    if (isArriving) startTransition(() => setShown(rows))
  }, [isArriving, rows])

  return { shown: isArriving ? shown : rows, isArriving }
}

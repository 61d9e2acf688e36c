import { startTransition, useEffect, useState } from 'react'

/**
 * Renders appended rows in a separate React transition, after the render that handles the response. Together they would
 * block the JavaScript thread for too long.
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

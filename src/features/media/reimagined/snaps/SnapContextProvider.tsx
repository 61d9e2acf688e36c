import { type ReactNode, useEffect, useState } from 'react'
import type { Snap } from '@/core/data/types'
import { useFindAllActiveSnapsQuery } from '../../operations/FindAllActiveSnapsQuery'
import { SnapComposer } from '../../snaps/SnapComposer'
import { SnapContext, type SnapListItem } from '../../snaps/SnapContext'

/** Holds the active snaps for the whole default interface, those with something new first. */
export function SnapContextProvider({ children }: { children?: ReactNode }) {
  const [data, setData] = useState<SnapListItem[] | null>(null)
  // Another try counts as loading only while there is nothing to show.
  const query = useFindAllActiveSnapsQuery({ notifyOnNetworkStatusChange: data === null })
  const answer = query.data?.FindAllActiveSnaps
  const isFirst = data === null

  useEffect(() => {
    if (!answer || !isFirst) return
    const items = answer.map(SnapComposer.graphqlSnapToSnapItem)
    const show = () => setData(SnapComposer.sortSnapItemListByStatus(items))
    SnapComposer.syncViewableSnapItems(items).then(show, show)
  }, [answer, isFirst])

  const { loading } = query
  const change = (compose: (items: SnapListItem[]) => SnapListItem[]) =>
    setData(items => items && compose(items))

  return (
    <SnapContext
      value={{
        data,
        // A list that is about to be shown counts as loading, or it would push the home down.
        loading: loading || (isFirst && Boolean(answer)),
        hasFailed: isFirst && Boolean(query.error),
        updateSnapItemStatus: item =>
          change(items =>
            items.map(old => (old.id === item.id ? SnapComposer.setSnapItemStatus(item) : old)),
          ),
        refreshStatusWithSorting() {
          if (loading) return
          query.refetch().then(
            ({ data: fresh }) => change(items => sortSnaps(fresh?.FindAllActiveSnaps) ?? items),
            () => {},
          )
        },
        refreshStatusWithoutSorting() {
          if (!loading) change(SnapComposer.setSnapItemListStatus)
        },
        removeSnapDataBySnapID(snapID) {
          if (!loading) change(items => items.filter(({ id }) => id !== snapID))
        },
      }}
    >
      {children}
    </SnapContext>
  )
}

const sortSnaps = (snaps: Snap[] | null | undefined) =>
  snaps && SnapComposer.sortSnapItemListByStatus(snaps.map(SnapComposer.graphqlSnapToSnapItem))

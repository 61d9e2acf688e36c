import { type ReactNode, useEffect, useState } from 'react'
import type { Snap } from '@/core/data/types'
import { useFindAllActiveSnapsQuery } from '../../operations/FindAllActiveSnapsQuery'
import { SnapComposer } from '../../snaps/SnapComposer'
import { SnapContext, type SnapListItem } from '../../snaps/SnapContext'

/** Provides the active snaps to the whole default interface, with unseen ones first. */
export function SnapContextProvider({ children }: { children?: ReactNode }) {
  const [data, setData] = useState<SnapListItem[] | null>(null)
  // A refetch sets `loading` only while there is nothing to show.
  const query = useFindAllActiveSnapsQuery({ notifyOnNetworkStatusChange: data === null })
  const snaps = query.data?.FindAllActiveSnaps
  const isFirst = data === null

  useEffect(() => {
    if (!snaps || !isFirst) return
    const items = snaps.map(SnapComposer.graphqlSnapToSnapItem)
    const show = () => setData(SnapComposer.sortSnapItemListByStatus(items))
    SnapComposer.syncViewableSnapItems(items).then(show, show)
  }, [snaps, isFirst])

  const { loading } = query
  const updateItems = (compose: (items: SnapListItem[]) => SnapListItem[]) =>
    setData(items => items && compose(items))

  return (
    <SnapContext
      value={{
        data,
        // Also true between the response and the render of the snaps. Without this the list of snaps would disappear
        // for a moment, and the home page would jump.
        loading: loading || (isFirst && Boolean(snaps)),
        hasFailed: isFirst && Boolean(query.error),
        updateSnapItemStatus: item =>
          updateItems(items =>
            items.map(old => (old.id === item.id ? SnapComposer.setSnapItemStatus(item) : old)),
          ),
        refreshStatusWithSorting() {
          if (loading) return
          query.refetch().then(
            ({ data: fresh }) =>
              updateItems(items => sortSnaps(fresh?.FindAllActiveSnaps) ?? items),
            () => {},
          )
        },
        refreshStatusWithoutSorting() {
          if (!loading) updateItems(SnapComposer.setSnapItemListStatus)
        },
        removeSnapDataBySnapID(snapID) {
          if (!loading) updateItems(items => items.filter(({ id }) => id !== snapID))
        },
      }}
    >
      {children}
    </SnapContext>
  )
}

const sortSnaps = (snaps: Snap[] | null | undefined) =>
  snaps && SnapComposer.sortSnapItemListByStatus(snaps.map(SnapComposer.graphqlSnapToSnapItem))

import { use, useEffect, useRef } from 'react'
import FindUserMenuItemsQuery from '@/features/home-classic/operations/FindUserMenuItemsQuery'
import { MenuContext } from '@/navigation/MenuContext'
import { useSetUserMenuItemsMutation } from '../operations/SetUserMenuItemsMutation'
import type { ChannelEntry } from './channelEntries'

/** Saves the reader's whole menu. The home's strip follows the cache, which takes what was confirmed. */
export function useStoreToBackend(aliasID: string) {
  const [setUserMenuItems, { loading, client }] = useSetUserMenuItemsMutation()
  const { setLoading } = use(MenuContext)
  const saves = useRef({ sent: 0, confirmed: 0 })

  useEffect(() => {
    setLoading(loading)
    return () => setLoading(false)
  }, [loading, setLoading])

  return (entries: ChannelEntry[]) => {
    saves.current.sent += 1
    const save = saves.current.sent
    const confirm = () => {
      // Answers can overtake each other.
      if (save < saves.current.confirmed) return
      saves.current.confirmed = save
      client.writeQuery({
        query: FindUserMenuItemsQuery.query,
        variables: { aliasID },
        data: { FindUserMenuItems: entries },
      })
    }
    const menu = entries.map(({ id }, position) => ({ menuItemID: id, position }))
    setUserMenuItems({ variables: { aliasID, menu } }).then(confirm, () => {})
  }
}

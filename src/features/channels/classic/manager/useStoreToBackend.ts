import { use, useEffect, useEffectEvent } from 'react'
import { createSaveQueue } from '@/core/data/createSaveQueue'
import type { FindUserMenuItems } from '@/core/data/types'
import FindUserMenuItemsQuery from '@/features/home/operations/FindUserMenuItemsQuery'
import { MenuContext } from '@/navigation/MenuContext'
import { useAlert } from '@/shell/alerts/first'
import { useSetUserMenuItemsMutation } from '../../operations/SetUserMenuItemsMutation'
import { type ChannelEntry, onlyChannels } from './channelEntries'

// Outside the component, so that the latest selection is sent even if the page closes, or closes and opens again.
const enqueue = createSaveQueue()
const unsaved = new Map<string, ChannelEntry[]>()
const restoreCallbacks = new Set<(saved: ChannelEntry[]) => void>()

/** The reader's latest selection while it isn't saved yet. */
export const getUnsavedMenu = (aliasID: string) => unsaved.get(aliasID)

/**
 * Saves all selected channels. The home reads its tabs from the cache, which is updated when the save has succeeded. If
 * the save fails, `restore` is called with the last saved channels.
 */
export function useStoreToBackend(aliasID: string, restore: (saved: ChannelEntry[]) => void) {
  const [setUserMenuItems, { client }] = useSetUserMenuItemsMutation()
  const { setLoading } = use(MenuContext)
  const { triggerAlert } = useAlert()
  const cachedMenu = { query: FindUserMenuItemsQuery.query, variables: { aliasID } }

  const restoreSaved = useEffectEvent(restore)
  useEffect(() => {
    const callback = (saved: ChannelEntry[]) => restoreSaved(saved)
    restoreCallbacks.add(callback)
    return () => {
      restoreCallbacks.delete(callback)
    }
  }, [])

  return (entries: ChannelEntry[]) => {
    const menu = entries.map(({ id }, position) => ({ menuItemID: id, position }))
    setLoading(true)
    unsaved.set(aliasID, entries)
    enqueue({
      async send() {
        await setUserMenuItems({ variables: { aliasID, menu } })
        client.writeQuery({ ...cachedMenu, data: { FindUserMenuItems: entries } })
      },
      onEnd(hasFailed) {
        setLoading(false)
        unsaved.delete(aliasID)
        if (!hasFailed) return
        const message = 'Pilihan kanal gagal disimpan'
        triggerAlert({ message, variant: 'danger', position: 'sticky' })
        const saved = client.readQuery<FindUserMenuItems>(cachedMenu)
        if (saved)
          for (const restoreMenu of restoreCallbacks)
            restoreMenu(onlyChannels(saved.FindUserMenuItems))
      },
    })
  }
}

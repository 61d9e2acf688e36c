import { use, useEffect, useEffectEvent } from 'react'
import type { FindUserMenuItems } from '@/core/data/types'
import FindUserMenuItemsQuery from '@/features/home/operations/FindUserMenuItemsQuery'
import { MenuContext } from '@/navigation/MenuContext'
import { useAlert } from '@/shell/alerts/first'
import { useSetUserMenuItemsMutation } from '../../operations/SetUserMenuItemsMutation'
import { type ChannelEntry, onlyChannels } from './channelEntries'
import { createSaveQueue } from './createSaveQueue'

// Outside the page: the newest list is still sent when that has closed, or has been opened again.
const enqueue = createSaveQueue()
const onTheirWay = new Map<string, ChannelEntry[]>()
const restorers = new Set<(saved: ChannelEntry[]) => void>()

/** What the reader has chosen last, if it isn't saved yet. */
export const unsavedMenuOf = (aliasID: string) => onTheirWay.get(aliasID)

/** Saves the reader's whole menu. The home's strip follows the cache, which takes what was confirmed. */
export function useStoreToBackend(aliasID: string, restore: (saved: ChannelEntry[]) => void) {
  const [setUserMenuItems, { client }] = useSetUserMenuItemsMutation()
  const { setLoading } = use(MenuContext)
  const { triggerAlert } = useAlert()
  const stored = { query: FindUserMenuItemsQuery.query, variables: { aliasID } }

  const restoreShown = useEffectEvent(restore)
  useEffect(() => {
    const restorer = (saved: ChannelEntry[]) => restoreShown(saved)
    restorers.add(restorer)
    return () => {
      restorers.delete(restorer)
    }
  }, [])

  return (entries: ChannelEntry[]) => {
    const menu = entries.map(({ id }, position) => ({ menuItemID: id, position }))
    setLoading(true)
    onTheirWay.set(aliasID, entries)
    enqueue({
      async send() {
        await setUserMenuItems({ variables: { aliasID, menu } })
        client.writeQuery({ ...stored, data: { FindUserMenuItems: entries } })
      },
      onEnd(isSaved) {
        setLoading(false)
        onTheirWay.delete(aliasID)
        if (isSaved) return
        const message = 'Pilihan kanal gagal disimpan'
        triggerAlert({ message, variant: 'danger', position: 'sticky' })
        const saved = client.readQuery<FindUserMenuItems>(stored)
        if (saved) for (const show of restorers) show(onlyChannels(saved.FindUserMenuItems))
      },
    })
  }
}

import { useApolloClient } from '@apollo/client/react'
import { useEffect, useEffectEvent } from 'react'
import { useOnPageReturn } from '@/navigation/useOnPageReturn'
import { useAlert } from '@/shell/alerts/first'
import { rescueUnsavedCopies } from '../editor/saving/unsavedCopy'
import { refetchDrafts } from './contentCache'

const RESCUED =
  'Draf yang kamu ubah di ponsel ini sudah dihapus atau diubah di tempat lain. Perubahanmu ada di draf baru.'

/** Creates a new draft from unsaved text whose own draft was deleted or changed on another device. */
export function useRescueUnsavedCopies(writerID: string) {
  const client = useApolloClient()
  const { triggerAlert } = useAlert()
  const rescue = useEffectEvent(async (writer: string) => {
    // If this fails, the text stays stored on the phone until the next visit.
    if (!writer || !(await rescueUnsavedCopies(client, writer).catch(() => false))) return
    triggerAlert({ message: RESCUED, variant: 'info', position: 'sticky' })
    await refetchDrafts(client)
  })
  useEffect(() => void rescue(writerID), [writerID])
  useOnPageReturn(() => void rescue(writerID))
}

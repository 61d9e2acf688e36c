import { useApolloClient } from '@apollo/client/react'
import { useEffect, useEffectEvent } from 'react'
import { useOnPageReturn } from '@/navigation/useOnPageReturn'
import { useAlert } from '@/shell/alerts/first'
import { rescueUnsavedCopies } from '../editor/saving/unsavedCopy'
import { refetchDrafts } from './contentCache'

const RESCUED =
  'Draf yang kamu ubah di ponsel ini sudah dihapus atau diubah di tempat lain. Perubahanmu ada di draf baru.'

/** What was written into a draft that can't take it any more turns up in a new one. */
export function useLostWords(writerID: string) {
  const client = useApolloClient()
  const { triggerAlert } = useAlert()
  const rescue = useEffectEvent(async (writer: string) => {
    // Words that can't be sent now stay on the phone for the next visit.
    if (!writer || !(await rescueUnsavedCopies(client, writer).catch(() => false))) return
    triggerAlert({ message: RESCUED, variant: 'info', position: 'sticky' })
    await refetchDrafts(client)
  })
  useEffect(() => void rescue(writerID), [writerID])
  useOnPageReturn(() => void rescue(writerID))
}

import type { ApolloClient } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import type { EditorStore } from '../stores/createEditorStore'
import { useEditorStore } from '../stores/StoryEditorContext'
import { createDraftSaver, type DraftSaver } from './draftSaver'

const savers = new WeakMap<EditorStore, DraftSaver>()

/** Every screen and dialog gets the same saver, so that their saves share one queue. */
export const useUpdateDraft = () => getSaver(useEditorStore(), useApolloClient())

function getSaver(store: EditorStore, client: ApolloClient) {
  const saver = savers.get(store) ?? createDraftSaver(store, client)
  savers.set(store, saver)
  return saver
}

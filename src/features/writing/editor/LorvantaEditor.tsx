import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useStackNavigation } from '@/navigation/routes'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { EditorPageView } from './bridge/EditorPageView'
import { handlePageMessage } from './bridge/handlePageMessage'
import { postMessage } from './bridge/postMessage'
import { editorTrackingPart } from './editorTrackingPart'
import { showModal } from './modals/modalRecords'
import { configsToolbar, type ToolbarStatusMap } from './rules/configsToolbar'
import { useEditorStore, useStoryEditor } from './stores/StoryEditorContext'
import { TextEditorToolbar } from './toolbar/TextEditorToolbar'
import { type DraftToLoad, useLoadDraftIntoStore } from './useLoadDraftIntoStore'

interface Props extends DraftToLoad {
  /** Called when the draft has to be fetched again. */
  onOutdated: () => void
}

/** The web view in which the story is written, with the toolbar below it. */
export function LorvantaEditor({ onOutdated, ...draftToLoad }: Props) {
  const { draft, user, submission } = draftToLoad
  const store = useEditorStore()
  const navigation = useStackNavigation()
  const [configs, setConfigs] = useState<ToolbarStatusMap>(configsToolbar('default'))
  const isInStore = useLoadDraftIntoStore(draftToLoad)
  useTracking(
    { name: EventTypes.PAGE_VIEW, ...editorTrackingPart(user, draft.id) },
    { dispatchOnMount: true },
  )

  const isFocused = useIsFocused()
  const shouldRefresh = useStoryEditor(({ editorState }) => editorState.shouldRefreshEditor)
  const isOutdated = isInStore ? shouldRefresh : isFocused
  const refresh = useEffectEvent(onOutdated)
  useEffect(() => {
    if (isOutdated) refresh()
  }, [isOutdated])

  const disabled = useStoryEditor(({ editorState }) => editorState.disableEditing)
  const addOns = useStoryEditor(({ draftData }) => draftData.storyAddOns)
  useEffect(() => postMessage({ type: 'disable_editor', disabled }), [disabled])
  useEffect(() => postMessage({ type: 'set_editor_add_ons', addOns }), [addOns])

  const host = {
    store,
    onToolbarStatus: setConfigs,
    onContinue: () => navigation.navigate('PrePublishStory', { slug: draft.slug }),
  }
  if (!isInStore) return null
  return (
    <>
      <EditorPageView
        onMessage={text => handlePageMessage(text, host)}
        onError={({ message: errorMessage }) =>
          store.dispatch(showModal({ type: 'Editor Crash Information', errorMessage }))
        }
      />
      <TextEditorToolbar configs={configs} onConfigsChange={setConfigs} submission={submission} />
    </>
  )
}

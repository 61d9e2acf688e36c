import type { Draft } from '@/core/data/types'
import type { EditorStore } from '../stores/createEditorStore'
import type { DraftData, StoryEditorState } from '../stores/states'
import { forgetUnsavedCopy, keepUnsavedCopy } from './unsavedCopy'
import { wordsStoredIn } from './words'

/**
 * A draft from its loading until its last save has ended, which can be after the editor was closed.
 *
 * What keeps its words:
 * - Whatever the server hasn't confirmed lies on the phone as well. A reply confirms what its own
 *   request held, and nothing that was typed since.
 * - The device that had the draft before can still be saving. Until that must be over, each save
 *   first looks whether the server has words from elsewhere, and saved words stay on the phone too.
 * - Where the server has words from elsewhere, the editor loads them. Those from here become a draft
 *   of their own, unless they are all among them.
 */
export interface Visit {
  readonly draft: Draft
  /** The newest state that had the draft. */
  state: StoryEditorState
  /** What the server has confirmed. */
  saved: DraftData
  /** What of that no late save from elsewhere can replace any more. */
  safe: DraftData
  /** What the server can hold without anybody else having written. */
  readonly ownWords: Set<string>
  isAlone: boolean
  /** When no other device can be saving any more. Unknown until the writer has the draft's seat. */
  aloneFrom: number
}

export function watchVisits({ dispatch, getState, subscribe }: EditorStore) {
  const visits = new WeakMap<Draft, Visit>()
  const latest = new Map<string, Visit>()

  function follow() {
    const state = getState()
    const { draft } = state.editorState
    if (!draft) return
    const visit = visits.get(draft)
    if (visit) visit.state = state
    else begin(draft, state)
  }

  function begin(draft: Draft, state: StoryEditorState) {
    // Saves of an earlier visit can land during this one, so they share these.
    const ownWords = latest.get(draft.id)?.ownWords ?? new Set()
    const visit: Visit = {
      draft,
      state,
      saved: state.draftData,
      safe: state.draftData,
      ownWords: ownWords.add(wordsStoredIn(draft)),
      isAlone: false,
      aloneFrom: Number.MAX_SAFE_INTEGER,
    }
    visits.set(draft, visit)
    latest.set(draft.id, visit)
  }
  follow()
  subscribe(follow)

  const isOpen = ({ draft }: Visit) => draft === getState().editorState.draft

  return {
    isOpen,
    visitOf: (draft = getState().editorState.draft) => (draft ? visits.get(draft) : undefined),

    /** Takes over the settings that were chosen elsewhere since, or the next save would undo them. */
    adoptSettings(visit: Visit, { channel, topics, attributes }: Draft) {
      if (!isOpen(visit)) return
      const { draftData } = visit.state
      const isUntouched = (name: keyof DraftData) => draftData[name] === visit.saved[name]
      const isAgeRestrictedContent = Boolean(attributes?.isAgeRestrictedContent)
      const fields = {
        ...(isUntouched('channel') && { channel }),
        ...(isUntouched('topics') && { topics: topics ?? [] }),
        ...(isUntouched('isAgeRestrictedContent') && { isAgeRestrictedContent }),
      }
      visit.saved = { ...visit.saved, ...fields }
      visit.safe = { ...visit.safe, ...fields }
      dispatch({ type: 'adopt_settings', fields })
    },

    /** Puts on the phone what isn't safe yet, or takes away what has become so. */
    keep(visit: Visit) {
      const { draft, saved, safe, ownWords, aloneFrom } = visit
      const { draftData } = visit.state
      // Once the draft was opened anew, the copy is that visit's.
      if (latest.get(draft.id) !== visit) return
      if (namesOfChanges(safe, draftData).length === 0) return forgetUnsavedCopy(draft.id)
      const changes = namesOfChanges(saved, draftData)
      keepUnsavedCopy({
        draftData,
        changes,
        slug: draft.slug,
        ownWords: [...ownWords],
        aloneFrom,
      })
    },
  }
}

const namesOfChanges = (before: DraftData, after: DraftData) =>
  (Object.keys(after) as (keyof DraftData)[]).filter(
    name => name !== 'isDirty' && after[name] !== before[name],
  )

import type { ApolloClient } from '@apollo/client'
import { AuthHelper } from '@/core/data/AuthHelper'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import type { Draft, FindDraftByID, FindDraftByIDVariables } from '@/core/data/types'
import FindDraftByIDQuery from '../../operations/FindDraftByIDQuery'
import type { EditorStore } from '../stores/createEditorStore'
import { isSavingForbidden } from '../stores/editorReducer'
import { containsText, fingerprintOfDraft } from './compareTexts'
import { type DraftSync, isSettled, type TrackedDrafts } from './draftSync'
import { assertOnlineAndSignedIn, BlockedSaveError } from './saveFailures'

/** How long an editor may go on saving after another device has opened the draft. */
export const SAVE_TIME_AFTER_TAKEOVER = 15_000
/** How long a save can take to reach the server, even if its request has failed. */
const MAX_SAVE_DELAY = 45_000
/** How long after a takeover the last save of the previous device can still arrive: usually, and at most. */
const TAKEOVER_SAVE_DELAY = { usual: 3000, longest: SAVE_TIME_AFTER_TAKEOVER + MAX_SAVE_DELAY }
/**
 * A mobile network can drop a socket that was idle for longer, without an error. Then this editor gets no event when
 * another device opens the draft.
 */
const SOCKET_IDLE_LIMIT = 5 * 60_000

type Enqueue = (request: (sync: DraftSync) => Promise<unknown>, sync: DraftSync) => Promise<unknown>

/** Compares the editor's version with the server's, which another device or a late save from here may have replaced. */
export function createVersionChecks(
  { dispatch }: EditorStore,
  client: ApolloClient,
  { createdDraftIDs, isOpen, getNewestVersion, updateCopy, adoptSettings }: TrackedDrafts,
  enqueue: Enqueue,
) {
  const ownsRoom = (sync: DraftSync) => sync.ownsRoom && isOpen(sync)

  async function fetchNewest({ draft }: DraftSync) {
    const { data } = await client.query<FindDraftByID, FindDraftByIDVariables>({
      query: FindDraftByIDQuery.query,
      variables: { id: draft.id },
      fetchPolicy: 'no-cache',
      context: { isPartOfMutation: true, singleFetch: true },
    })
    return data?.FindDraftByID && getNewestVersion(data.FindDraftByID)
  }

  /** `version` came in the response to a request of `requestedAt`. */
  function acceptVersion(sync: DraftSync, version: Draft, requestedAt: number) {
    sync.latest = version
    // Another device may have opened the draft before this save has arrived. Its saves then lack this text, and they
    // can be late, too.
    if (!ownsRoom(sync)) return expectLateSaves(sync, TAKEOVER_SAVE_DELAY.longest + MAX_SAVE_DELAY)
    sync.comparedAt = requestedAt
    if (requestedAt >= sync.lateSavesUntil) settle(sync)
  }

  function settle(sync: DraftSync) {
    sync.settled = sync.latest
    sync.pendingSaves = []
  }

  /**
   * Runs before each save, and throws if another device has saved another text. Most saves need no request for this,
   * because this editor gets an event when another device opens the draft.
   */
  async function checkForConflict(sync: DraftSync) {
    const now = Date.now()
    const { comparedAt, lateSavesUntil } = sync
    const canHaveMissedEvent =
      comparedAt <= Math.max(now - SOCKET_IDLE_LIMIT, ConnectionIndicatorHelper.returnedAt)
    const canHaveLateSave = comparedAt < lateSavesUntil && lateSavesUntil <= now
    if (canHaveMissedEvent) expectLateSaves(sync, TAKEOVER_SAVE_DELAY.longest)
    if (canHaveMissedEvent || canHaveLateSave) await compareWithServer(sync)
  }

  /**
   * If another device has saved another text, this throws and the editor loads that version. What was typed here stays
   * in the copy on the phone.
   */
  async function compareWithServer(sync: DraftSync) {
    const now = Date.now()
    assertOnlineAndSignedIn()
    const serverDraft = await fetchNewest(sync)
    // The draft was published or deleted. The server's response to the save says so.
    if (!serverDraft) return
    const fingerprint = fingerprintOfDraft(serverDraft)
    const isLatest = fingerprint === fingerprintOfDraft(sync.latest)
    if (!isLatest && !sync.pendingSaves.includes(fingerprint)) {
      updateCopy(sync)
      if (isOpen(sync)) dispatch({ type: 'disable_editor' })
      // If another device owns the room, this editor is about to close, and a reload would claim the room back.
      if (ownsRoom(sync)) dispatch({ type: 'force_refresh_editor' })
      throw new BlockedSaveError({ type: 'Disable Editing' })
    }
    if (serverDraft !== sync.latest && (!isLatest || sync.pendingSaves.length > 0)) {
      // A race: an older save from here has arrived after the newest one, so the newest text is unsaved again.
      if (isOpen(sync)) dispatch({ type: 'restore_unsaved', fields: {} })
      return
    }
    if (serverDraft !== sync.latest) adoptSettings(sync, serverDraft)
    acceptVersion(sync, serverDraft, now)
    updateCopy(sync)
  }

  function enqueueComparison(sync: DraftSync) {
    if (!ownsRoom(sync) || isSavingForbidden(sync.state.editorState)) return
    enqueue(compareWithServer, sync).catch(() => {})
  }

  function expectLateSaves(sync: DraftSync, duration: number) {
    sync.lateSavesUntil = Math.max(sync.lateSavesUntil, Date.now() + duration)
    settleAfterLateSaves(sync)
  }

  /**
   * Waits until no late save can arrive any more, and then settles the latest version. Usually the next save has done
   * that already, but there is none if the editor has closed soon or another device has opened the draft.
   */
  function settleAfterLateSaves(sync: DraftSync) {
    clearTimeout(sync.settleTimer)
    const wait = sync.lateSavesUntil - Date.now()
    if (wait > 0) {
      sync.settleTimer = setTimeout(() => settleAfterLateSaves(sync), wait)
      return
    }
    const isSignedIn = sync.state.editorState.user?.id === AuthHelper.readerID
    if (isSettled(sync) || !isSignedIn) return
    if (ownsRoom(sync)) enqueueComparison(sync)
    else settleIfStored(sync).catch(() => {})
  }

  /** For a draft that is closed here or open on another device. If the server lacks its text, the copy stays. */
  async function settleIfStored(sync: DraftSync) {
    const serverDraft = await fetchNewest(sync)
    const { document, leadText } = sync.latest
    const latestText = { content: document?.document, leadText }
    if (!serverDraft || !containsText(serverDraft, latestText, sync.settled)) return
    // It has a save from here that may be older than `latest`. The next opening restores the rest from the copy.
    if (sync.pendingSaves.includes(fingerprintOfDraft(serverDraft))) return
    settle(sync)
    updateCopy(sync)
  }

  return {
    acceptVersion,
    settle,
    checkForConflict,

    /** The server can still carry out the save, and overwrite a later one. */
    handleFailedSave: (sync: DraftSync) => expectLateSaves(sync, MAX_SAVE_DELAY),

    /** Called when this editor becomes the owner of the draft's room. The previous owner may still be saving. */
    handleRoomClaimed(sync: DraftSync) {
      sync.ownsRoom = true
      if (createdDraftIDs.delete(sync.draft.id)) return
      sync.comparedAt = 0
      expectLateSaves(sync, TAKEOVER_SAVE_DELAY.longest)
      setTimeout(() => enqueueComparison(sync), TAKEOVER_SAVE_DELAY.usual)
    },
  }
}

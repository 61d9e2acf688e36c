import type { ApolloClient } from '@apollo/client'
import { AuthHelper } from '@/core/data/AuthHelper'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import type { Draft, FindDraftByID, FindDraftByIDVariables } from '@/core/data/types'
import { RESPONSE_TIMEOUT } from '@/core/data/withDeadline'
import FindDraftByIDQuery from '../../operations/FindDraftByIDQuery'
import type { EditorStore } from '../stores/createEditorStore'
import { isSavingForbidden } from '../stores/editorReducer'
import { containsText, fingerprintOfDraft, hasSameText } from './compareTexts'
import { type DraftSync, isSettled, type TrackedDrafts } from './draftSync'
import { assertOnlineAndSignedIn, BlockedSaveError } from './saveFailures'

/** In milliseconds. For this time an editor may go on saving after another device has opened the draft. */
export const SAVE_TIME_AFTER_TAKEOVER = 15_000
/** In milliseconds. A save can take this long to reach the server, even if its request has failed. */
const MAX_SAVE_DELAY = 45_000
/**
 * In milliseconds. After another device has opened a draft, the last save of the previous device usually arrives within
 * `usual`, and at the latest after `longest`.
 */
const TAKEOVER_SAVE_DELAY = { usual: 3000, longest: SAVE_TIME_AFTER_TAKEOVER + MAX_SAVE_DELAY }
/**
 * In milliseconds. A mobile network can drop a socket that was idle for longer than this, without an error. Then this
 * editor gets no event when another device opens the draft.
 */
const SOCKET_IDLE_LIMIT = 5 * 60_000

type Enqueue = (request: (sync: DraftSync) => Promise<unknown>, sync: DraftSync) => Promise<unknown>

/**
 * Compares the editor's version of a draft with the server's. Another device may have saved a newer text, or an older
 * save from this phone may have arrived late.
 */
export function createVersionChecks(
  { dispatch }: EditorStore,
  client: ApolloClient,
  { createdDraftIDs, isOpen, getNewestVersion, updateCopy, adoptSettings }: TrackedDrafts,
  enqueue: Enqueue,
) {
  const ownsRoom = (sync: DraftSync) => sync.ownsRoom && isOpen(sync)

  async function fetchNewest(sync: DraftSync): Promise<Draft | null | undefined> {
    const requestedAt = Date.now()
    const { data } = await client.query<FindDraftByID, FindDraftByIDVariables>({
      query: FindDraftByIDQuery.query,
      variables: { id: sync.draft.id },
      fetchPolicy: 'no-cache',
      context: { isPartOfMutation: true, singleFetch: true },
    })
    // Android had frozen the app during the request. By now another device may have saved a newer version.
    if (Date.now() - requestedAt > RESPONSE_TIMEOUT) return fetchNewest(sync)
    return data?.FindDraftByID && getNewestVersion(data.FindDraftByID)
  }

  /** `version` is the response to a request that was sent at `requestedAt`. */
  function acceptVersion(sync: DraftSync, version: Draft, requestedAt: number) {
    sync.latest = version
    // Another device may have opened the draft before this save arrived. Its saves lack this text, and they can also
    // arrive late and overwrite it.
    if (!ownsRoom(sync)) return expectLateSaves(sync, TAKEOVER_SAVE_DELAY.longest + MAX_SAVE_DELAY)
    sync.comparedAt = requestedAt
    if (requestedAt >= sync.lateSavesUntil) settle(sync)
  }

  function settle(sync: DraftSync) {
    sync.settled = sync.latest
    sync.pendingSaves = []
  }

  /**
   * Runs before each save, and throws if another device has saved another text. Most saves need no request for this
   * check, because this editor gets an event when another device opens the draft.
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
   * Throws if another device has saved another text. The editor then loads that text, unless another device owns the
   * draft's room. The writer's own changes stay in the copy on the phone.
   */
  async function compareWithServer(sync: DraftSync) {
    const now = Date.now()
    assertOnlineAndSignedIn()
    const serverDraft = await fetchNewest(sync)
    // The draft was published or deleted, and the server will reject the save with the reason.
    if (!serverDraft) return
    const fingerprint = fingerprintOfDraft(serverDraft)
    const latest = fingerprintOfDraft(sync.latest)
    const hasLatestText = hasSameText(fingerprint, latest)
    if (!hasLatestText && !hasTextOfPendingSave(sync, fingerprint)) {
      updateCopy(sync)
      if (isOpen(sync)) dispatch({ type: 'disable_editor' })
      // If another device owns the room, this editor is about to close. A reload would take the draft back from that
      // device.
      if (ownsRoom(sync)) dispatch({ type: 'force_refresh_editor' })
      throw new BlockedSaveError({ type: 'Disable Editing' })
    }
    const isOlderSave = fingerprint !== latest && sync.pendingSaves.includes(fingerprint)
    if (!hasLatestText || isOlderSave) {
      // A race: an older save from this phone has arrived after the newest one, so the newest changes are unsaved again.
      // The text can be the same, but without the channel that was chosen after it.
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
   * Waits until no earlier save can arrive and overwrite the latest version any more. Then it fetches the draft and
   * checks that the server has this version, unless it is settled already (see `DraftSync`).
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
    // Waits for the request that is in flight, because it can fail and still reach the server.
    else enqueue(settleIfStored, sync).catch(() => {})
  }

  const hasTextOfPendingSave = ({ pendingSaves }: DraftSync, fingerprint: string) =>
    pendingSaves.some(save => hasSameText(save, fingerprint))

  function isLatestStored(sync: DraftSync, serverDraft: Draft) {
    const { latest, settled } = sync
    const { document, leadText } = latest
    return (
      containsText(serverDraft, { content: document?.document, leadText }, settled) &&
      // Otherwise the server's version is a save from this phone that may be older than `latest`. `recoverUnsavedCopy`
      // restores the newer text when the draft is next opened.
      !hasTextOfPendingSave(sync, fingerprintOfDraft(serverDraft))
    )
  }

  /**
   * Settles a draft whose editor has closed, or which is open on another device. If the server lacks text from this
   * phone, the copy stays on the phone.
   */
  async function settleIfStored(sync: DraftSync) {
    if (Date.now() < sync.lateSavesUntil) return
    const serverDraft = await fetchNewest(sync)
    if (serverDraft ? !isLatestStored(sync, serverDraft) : !sync.isPublished) return
    settle(sync)
    updateCopy(sync)
  }

  return {
    acceptVersion,
    checkForConflict,

    /** A save can still reach the server after its request has failed, and overwrite a later one. */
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

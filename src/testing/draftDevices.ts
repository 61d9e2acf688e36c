// Simulated devices that edit the same draft. A test can run their steps, saves and responses in any order.
// `createDraftSaver`, `createEditorStore` and `unsavedCopy.ts` aren't simulated: they are the app's own code.
import type { ApolloClient } from '@apollo/client'
import type { DocumentNode, OperationDefinitionNode } from 'graphql'
import type { Channel, CurrentUser, Draft } from '@/core/data/types'
import { convertSlate44To58 } from '@/document/convertSlate44To58'
import type { StoryValue } from '@/features/writing/editor/bridge/messages'
import { createDraftSaver } from '@/features/writing/editor/saving/draftSaver'
import {
  findEarlierPublication,
  saveBeforeClosing,
} from '@/features/writing/editor/saving/rejectedSave'
import {
  recoverUnsavedCopy,
  rescueUnsavedCopies,
} from '@/features/writing/editor/saving/unsavedCopy'
import { SAVE_TIME_AFTER_TAKEOVER } from '@/features/writing/editor/saving/versionChecks'
import {
  createEditorStore,
  hasUnsavedWork,
} from '@/features/writing/editor/stores/createEditorStore'
import { isSettingLocked } from '@/features/writing/editor/stores/editorReducer'
import CreateDraftFromStoryIDMutation from '@/features/writing/operations/CreateDraftFromStoryIDMutation'
import CreateStoryPublicationSubmissionMutation from '@/features/writing/operations/CreateStoryPublicationSubmissionMutation'
import DeleteDraftStoryByIDMutation from '@/features/writing/operations/DeleteDraftStoryByIDMutation'
import FindDraftByIDQuery from '@/features/writing/operations/FindDraftByIDQuery'
import PublishDraftToStoryMutation from '@/features/writing/operations/PublishDraftToStoryMutation'
import WithdrawStoryPublicationSubmissionByIDMutation from '@/features/writing/operations/WithdrawStoryPublicationSubmissionByIDMutation'
import { type Server, type Variables, wordsIn } from './draftServer'
import { passTime, runOn } from './simulatedPhones'

/** What happens to one save. Both times are in milliseconds after the request is sent. */
export interface SaveOutcome {
  /** When the server stores the draft. Undefined if it never does. */
  storedAfter?: number
  /** When the device gets the response or the `error`. */
  respondsAfter: number
  error?: object
}
const timeout = new Error('No response')
const notFound = { graphQLErrors: [{ extensions: { code: 'NotFound' } }] }
const underReview = Object.assign(new Error('draft is under review'), { graphQLErrors: [{}] })
const success: SaveOutcome = { storedAfter: 80, respondsAfter: 160 }
export const saveProblems = {
  slow: { storedAfter: 9000, respondsAfter: 9100 },
  lostResponse: { storedAfter: 80, respondsAfter: 3000, error: timeout },
  late: { storedAfter: 13_000, respondsAfter: 3000, error: timeout },
  veryLate: { storedAfter: 44_000, respondsAfter: 30_000, error: timeout },
  lost: { respondsAfter: 1000, error: timeout },
  rejected: { respondsAfter: 160, error: { graphQLErrors: [{ message: 'The server is full' }] } },
} satisfies Record<string, SaveOutcome>

const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time))
const ignore = () => {}
export type Step = {
  [Name in keyof App]: App[Name] extends () => unknown ? Name : never
}[keyof App]

export class Device {
  app?: App
  storage = new Map([['access_token', 'token']])
  isFull = false
  isOffline = false
  returnedAt = 0
  isMissingEvents = false
  /** Handlers of the presence events that this device gets once it is connected again. */
  events: (() => void)[] = []
  readonly nextSaveOutcomes: SaveOutcome[] = []
  readonly typed: string[] = []
  /** The channel that was last chosen on this device. */
  channelID = '1'

  constructor(
    readonly name: string,
    readonly server: Server,
  ) {}

  async do(step: Step) {
    this.app ??= new App(this)
    const { app } = this
    this.server.addToLog(`${this.name} ${step}`)
    runOn(app, () => void Promise.resolve(app[step]()).catch(ignore))
    await passTime(0.01)
  }
}

/**
 * One run of the app, from its start to its end. Each public method is an action of the writer or an event on the
 * phone, and calls the functions that the editor's hooks call.
 */
class App {
  storage: Map<string, string>
  private hasEnded = false
  private isOpening = false
  private readonly store = createEditorStore()
  private readonly client: ApolloClient
  private readonly saver
  private timer?: ReturnType<typeof setTimeout>

  constructor(readonly device: Device) {
    this.storage = device.storage
    const cache = { updateQuery() {}, modify() {} }
    const refetchQueries = async () => {}
    const request = this.request.bind(this)
    this.client = { query: request, mutate: request, refetchQueries, cache } as never
    this.saver = createDraftSaver(this.store, this.client)
    this.store.subscribe(() => {
      clearTimeout(this.timer)
      const { editorState, draftData } = this.store.getState()
      if (editorState.shouldRefreshEditor) this.refresh()
      if (draftData.isDirty && !this.hasEnded) this.timer = setTimeout(() => this.autosave(), 3000)
    })
  }

  private autosave() {
    this.saver.backUpUnsavedWork()
    const { disableEditing, saveStatus } = this.store.getState().editorState
    if (!disableEditing && saveStatus !== 'LOADING') {
      this.saver.save({ isAutoSave: true }).catch(ignore)
    }
  }

  private async request(request: {
    query: DocumentNode
    mutation?: DocumentNode
    variables: Variables
    context?: object
  }) {
    const { server, isOffline, name } = this.device
    const { query, mutation = query, variables, context } = request
    const operation = (mutation.definitions[0] as OperationDefinitionNode).name?.value ?? ''
    if (isOffline || this.hasEnded) return pause(1000).then(() => Promise.reject(timeout))
    const { draft } = variables
    switch (operation) {
      case 'updateDraftStory':
        return this.mutate('UpdateDraftStory', () => server.storeDraft(draft.id, draft), draft.id)
      case 'publishDraftToStory':
        return this.mutate('PublishDraftToStory', () => server.publish(draft.id, draft), draft.id)
      case 'createStoryPublicationSubmission':
        return this.mutate('CreateStoryPublicationSubmission', () => server.submit(), '7')
    }
    if (operation === 'findDraftByID' && context)
      server.addToLog(`  ${name} checks ${variables.id}`)
    await pause(100)
    return { data: server.respond(operation, variables) }
  }

  private async mutate(field: string, store: () => object, draftID: string) {
    const { server, nextSaveOutcomes, name } = this.device
    const { storedAfter, respondsAfter, error } = nextSaveOutcomes.shift() ?? success
    let storedDraft: object | undefined
    const storeOnServer = () => {
      server.addToLog(`  ${name}'s save arrives`)
      if (server.versions[draftID] && !server.isSubmitted) storedDraft = store()
    }
    if (storedAfter) setTimeout(storeOnServer, storedAfter)
    await pause(respondsAfter)
    if (error || this.hasEnded) {
      server.hasLostPublication ||= Boolean(storedAfter) && field !== 'UpdateDraftStory'
      throw error ?? timeout
    }
    if (!storedDraft) throw server.isSubmitted ? underReview : notFound
    return { data: { [field]: storedDraft } }
  }

  async open() {
    if (this.isOpening) return
    this.isOpening = true
    try {
      await Promise.race([this.saver.saveUnsavedWork().catch(ignore), pause(8000)])
      const draft =
        (await this.send<Draft | null>(FindDraftByIDQuery.query, { id: '7' })) ??
        (await this.send<Draft | null>(CreateDraftFromStoryIDMutation.mutation, {}))
      if (draft && !this.hasEnded) this.load({ ...this.saver.getNewestVersion(draft) })
    } catch {
      this.leaveEditor()
    } finally {
      this.isOpening = false
    }
  }

  /** The editor closes until the draft is fetched, while the page of the summary can stay open above it. */
  private refresh() {
    this.open()
    this.leaveEditor()
  }

  /** Sends a query or a mutation, and returns the value of its only field. */
  private async send<Result>(document: DocumentNode, variables: object) {
    const { data } = await this.client.mutate<object>({ mutation: document, variables })
    return Object.values(data ?? {})[0] as Result
  }

  private load(draft: Draft) {
    this.leaveEditor()
    const value = convertSlate44To58(JSON.parse(draft.document?.document ?? '')) as StoryValue
    const hasSubmission = this.device.server.isSubmitted
    const flags = { hasSubmission, isScheduled: false, isComeFromMyContent: false }
    const user = { id: '1' } as CurrentUser
    this.store.dispatch({ type: 'set_default_draft_state', draft, value })
    this.store.dispatch({ type: 'set_default_editor_state', draft, user, ...flags })
    recoverUnsavedCopy(this.store, this.client).catch(ignore)
    setTimeout(() => this.claimRoom(), 50)
  }

  private leaveEditor() {
    this.saver.backUpUnsavedWork()
    if (hasUnsavedWork(this.store.getState())) this.saver.save().catch(ignore)
    this.store.dispatch({ type: 'reset_editor_state' })
    this.store.dispatch({ type: 'reset_draft_state' })
  }

  /**
   * The device that was the last to open the draft, or to reconnect, owns the room. The previous owner saves once more
   * and closes the editor.
   */
  private claimRoom() {
    const { server, isOffline, events } = this.device
    if (isOffline) return void events.push(() => this.claimRoom())
    if (this.hasEnded || !this.store.getState().editorState.draft) return
    const { roomOwner: previousOwner } = server
    server.roomOwner = this
    this.store.dispatch({ type: 'set_socket_failed', hasSocketFailed: false })
    this.saver.handleRoomClaimed()
    if (previousOwner !== this) setTimeout(() => previousOwner?.loseRoom(), 50)
  }

  loseRoom = () => runOn(this, () => this.handleTakeover())

  private handleTakeover() {
    const { isOffline, isMissingEvents, events } = this.device
    if (isOffline || isMissingEvents) return void events.push(() => this.handleTakeover())
    const { draft } = this.store.getState().editorState
    const disableEditing = () => {
      if (this.store.getState().editorState.draft !== draft) return
      this.store.dispatch({ type: 'disable_editor' })
    }
    setTimeout(disableEditing, SAVE_TIME_AFTER_TAKEOVER)
    this.saver.handleRoomLost()
    this.saver.saveUnsavedWork().then(() => {
      disableEditing()
      this.leaveEditor()
    }, disableEditing)
  }

  private leaveRoom() {
    if (this.device.server.roomOwner === this) this.device.server.roomOwner = undefined
  }

  async close() {
    this.saver.backUpUnsavedWork()
    const saving = saveBeforeClosing(this.store, this.client, this.saver).catch(ignore)
    await Promise.race([saving, pause(8000)])
    this.showMyContent()
  }

  private showMyContent() {
    this.leaveEditor()
    this.leaveRoom()
    rescueUnsavedCopies(this.client, '1').catch(ignore)
  }

  publish() {
    const { mutation } = PublishDraftToStoryMutation
    return this.finish(() =>
      this.saver.enqueue(sync =>
        this.saver.sendDraft(sync, true, draft => this.send(mutation, { draft })),
      ),
    )
  }

  submit() {
    return this.finish(async () => {
      await this.saver.save({ isPublish: true })
      await this.send(CreateStoryPublicationSubmissionMutation.mutation, {})
    })
  }

  private async finish(publication: () => Promise<unknown>) {
    const { store, saver, client } = this
    const { draft, disableEditing } = store.getState().editorState
    if (!draft || disableEditing) return
    store.dispatch({ type: 'editor_is_publishing' })
    try {
      await publication()
    } catch (failure) {
      const publication = await findEarlierPublication(store, client, failure)
      if (!publication?.isNewest) return store.dispatch({ type: 'editor_is_done_publishing' })
    }
    // The writer has opened the draft again during the request.
    if (store.getState().editorState.draft !== draft) this.device.server.hasLostPublication = true
    saver.markAsSaved(draft)
    this.showMyContent()
  }

  async withdraw() {
    if (!this.store.getState().editorState.hasSubmission) return
    await this.send(WithdrawStoryPublicationSubmissionByIDMutation.mutation, {})
    this.showMyContent()
  }

  async delete() {
    if (this.isOpening) return
    this.showMyContent()
    await this.send(DeleteDraftStoryByIDMutation.mutation, {})
    this.saver.forgetDraft('7')
    this.device.server.addErased(this.device.typed)
  }

  pressHome() {
    this.saver.backUpUnsavedWork()
    if (!this.store.getState().editorState.disableEditing) this.saver.save().catch(ignore)
  }

  end() {
    this.pressHome()
    // This run may still write to its storage, for example after a late response. It gets a copy, so that the next run
    // doesn't read those values.
    this.storage = new Map(this.storage)
    this.hasEnded = true
    this.leaveRoom()
    this.device.app = undefined
    this.device.events = []
  }

  /** The network drops the idle socket, and neither side notices it. */
  missEvents() {
    this.device.isMissingEvents = true
  }

  loseSignal() {
    this.device.isOffline = true
  }

  /** Unlike after `loseSignal`, the device and the server both notice that the socket is closed. */
  loseSocket() {
    this.loseSignal()
    this.leaveRoom()
    this.store.dispatch({ type: 'set_socket_failed', hasSocketFailed: true })
    this.device.events = [() => this.claimRoom()]
  }

  reconnect() {
    if (this.device.isOffline) this.device.returnedAt = Date.now()
    this.device.isOffline = false
    this.device.isMissingEvents = false
    // The phone can send requests at once, but its socket reconnects later.
    for (const handleEvent of this.device.events.splice(0)) setTimeout(handleEvent, 2500)
  }

  fillStorage() {
    this.device.isFull = true
  }

  private edit(change: (text: string) => string) {
    const { draftData, editorState } = this.store.getState()
    if (editorState.disableEditing) return
    const [heading, { children, ...paragraph }] = draftData.value
    const [{ text }] = children as { text: string }[]
    const value = [heading, { ...paragraph, children: [{ text: change(text) }] }]
    this.store.dispatch({ type: 'set_value', value: value as StoryValue })
  }

  type() {
    this.edit(text => `${text}${this.newWord()}. `)
  }

  /** Types a short word that is also a part of other words. */
  typeShort() {
    this.edit(text => `${text}${this.newWord('')}. `)
  }

  private newWord(prefix = this.device.name) {
    const { typed } = this.device
    const word = `${prefix}${typed.length}`
    typed.push(word)
    return word
  }

  typeSummary() {
    const { draftData, editorState } = this.store.getState()
    if (isSettingLocked(editorState) || editorState.hasSubmission) return
    const summary = `${draftData.leadText}${this.newWord()}. `
    this.store.dispatch({ type: 'set_summary', summary })
  }

  erase() {
    this.edit(text => {
      const word = wordsIn(text).at(-1)
      if (!word) return text
      this.device.server.erased.push(word)
      return text.slice(0, -`${word}. `.length)
    })
  }

  chooseChannel() {
    const { draftData, editorState } = this.store.getState()
    if (editorState.disableEditing) return
    const channel = { id: `${Number(draftData.channel?.id ?? 0) + 1}` } as Channel
    this.device.channelID = channel.id
    this.store.dispatch({ type: 'set_channel', channel })
  }
}

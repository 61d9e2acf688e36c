// Devices that write the same draft, for tests that play any order of events. The saver, the store and the copies on the
// phone are the real ones.
import type { ApolloClient } from '@apollo/client'
import type { DocumentNode, OperationDefinitionNode } from 'graphql'
import type { Channel, CurrentUser, Draft } from '@/core/data/types'
import { convertSlate44To58 } from '@/document/convertSlate44To58'
import type { StoryValue } from '@/features/writing/editor/bridge/messages'
import { createDraftSaver } from '@/features/writing/editor/saving/draftSaver'
import { findOutcome, saveToLeave } from '@/features/writing/editor/saving/refusedDraft'
import { recoverUnsavedCopy } from '@/features/writing/editor/saving/unsavedCopy'
import { LAST_SAVE_TIME } from '@/features/writing/editor/saving/versionChecks'
import {
  createEditorStore,
  hasUnsavedWork,
} from '@/features/writing/editor/stores/createEditorStore'
import FindDraftByIDQuery from '@/features/writing/operations/FindDraftByIDQuery'
import PublishDraftToStoryMutation from '@/features/writing/operations/PublishDraftToStoryMutation'
import { type DraftInput, type Server, wordsIn } from './draftServer'
import { passTime, runOn } from './simulatedPhones'

/** What happens to one save: after how many milliseconds the server stores it, and the device gets the response. */
export interface SaveFate {
  storedAfter?: number
  respondsAfter: number
  error?: object
}
const timeout = new Error('No response')
const notFound = { graphQLErrors: [{ extensions: { code: 'NotFound' } }] }
const success: SaveFate = { storedAfter: 80, respondsAfter: 160 }
export const saveTroubles = {
  slow: { storedAfter: 9000, respondsAfter: 9100 },
  lostResponse: { storedAfter: 80, respondsAfter: 3000, error: timeout },
  late: { storedAfter: 13_000, respondsAfter: 3000, error: timeout },
  veryLate: { storedAfter: 44_000, respondsAfter: 30_000, error: timeout },
  lost: { respondsAfter: 1000, error: timeout },
  refused: { respondsAfter: 160, error: { graphQLErrors: [{ message: 'The server is full' }] } },
} satisfies Record<string, SaveFate>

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
  /** Events of the presence service that wait for the connection. */
  events: (() => void)[] = []
  readonly fates: SaveFate[] = []
  readonly typed: string[] = []
  readonly erased: string[] = []
  /** The last one that was chosen here. */
  channelID = '1'

  constructor(
    readonly name: string,
    readonly server: Server,
  ) {}

  async do(step: Step) {
    this.app ??= new App(this)
    const { app } = this
    this.server.say(`${this.name} ${step}`)
    runOn(app, () => void app[step]())
    await passTime(0.01)
  }
}

/** The app from its start to its end. Its methods are what a writer does, and call what the editor's hooks call. */
class App {
  storage: Map<string, string>
  private isDead = false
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
      if (editorState.shouldRefreshEditor) this.open()
      if (draftData.isDirty && !this.isDead) this.timer = setTimeout(() => this.autosave(), 3000)
    })
  }

  private autosave() {
    this.saver.keepUnsaved()
    const { disableEditing, saveStatus } = this.store.getState().editorState
    if (!disableEditing && saveStatus !== 'LOADING') {
      this.saver.save({ isAutoSave: true }).catch(ignore)
    }
  }

  private async request(request: {
    query: DocumentNode
    mutation?: DocumentNode
    variables: { id: string; slug: string; draft: DraftInput }
    context?: object
  }) {
    const { server, isOffline, name } = this.device
    const { query, mutation = query, variables, context } = request
    const operation = (mutation.definitions[0] as OperationDefinitionNode).name?.value ?? ''
    if (isOffline || this.isDead) return pause(1000).then(() => Promise.reject(timeout))
    const { draft } = variables
    switch (operation) {
      case 'updateDraftStory':
        return this.mutate('UpdateDraftStory', () => server.write(draft.id, draft), draft.id)
      case 'publishDraftToStory':
        return this.mutate('PublishDraftToStory', () => server.publish(draft.id, draft), draft.id)
    }
    if (operation === 'findDraftByID' && context) server.say(`  ${name} checks ${variables.id}`)
    await pause(100)
    return { data: server.respond(operation, variables) }
  }

  private async mutate(field: string, store: () => Draft, draftID: string) {
    const { server, fates, name } = this.device
    const { storedAfter, respondsAfter, error } = fates.shift() ?? success
    let stored: Draft | undefined
    const arrive = () => {
      server.say(`  ${name}'s save arrives`)
      if (server.versions[draftID]) stored = store()
    }
    if (storedAfter) setTimeout(arrive, storedAfter)
    await pause(respondsAfter)
    if (error || this.isDead) throw error ?? timeout
    if (!stored) throw notFound
    return { data: { [field]: stored } }
  }

  async open() {
    if (this.isOpening) return
    this.isOpening = true
    try {
      await Promise.race([this.saver.saveUnsavedWork().catch(ignore), pause(8000)])
      const request = { query: FindDraftByIDQuery.query, variables: { id: '7' } }
      const { data } = await this.client.query<{ FindDraftByID: Draft | null }>(request)
      if (!data?.FindDraftByID || this.isDead) return
      this.load({ ...this.saver.newestOf(data.FindDraftByID) })
    } catch {
      this.leaveEditor()
    } finally {
      this.isOpening = false
    }
  }

  private load(draft: Draft) {
    this.leaveEditor()
    const value = convertSlate44To58(JSON.parse(draft.document?.document ?? '')) as StoryValue
    const flags = { hasSubmission: false, isScheduled: false, isComeFromMyContent: false }
    const user = { id: '1' } as CurrentUser
    this.store.dispatch({ type: 'set_default_draft_state', draft, value })
    this.store.dispatch({ type: 'set_default_editor_state', draft, user, ...flags })
    recoverUnsavedCopy(this.store, this.client).catch(ignore)
    setTimeout(() => this.takeSeat(), 50)
  }

  private leaveEditor() {
    this.saver.keepUnsaved()
    if (hasUnsavedWork(this.store.getState())) this.saver.save().catch(ignore)
    this.store.dispatch({ type: 'reset_editor_state' })
    this.store.dispatch({ type: 'reset_draft_state' })
  }

  /** The device that opens the draft last gets it. The one before saves once more and leaves. */
  private takeSeat() {
    const { server, isOffline, events } = this.device
    if (isOffline) return void events.push(() => this.takeSeat())
    if (this.isDead || !this.store.getState().editorState.draft) return
    const { seat } = server
    server.seat = this
    this.store.dispatch({ type: 'set_socket_failed', hasSocketFailed: false })
    this.saver.takeSeat()
    if (seat !== this) setTimeout(() => seat?.loseSeat(), 50)
  }

  loseSeat = () => runOn(this, () => this.handleTakeover())

  private handleTakeover() {
    const { isOffline, isMissingEvents, events } = this.device
    if (isOffline || isMissingEvents) return void events.push(() => this.handleTakeover())
    const { draft } = this.store.getState().editorState
    const lock = () => {
      if (this.store.getState().editorState.draft !== draft) return
      this.store.dispatch({ type: 'disable_editor' })
    }
    setTimeout(lock, LAST_SAVE_TIME)
    this.saver.leaveSeat()
    this.saver.saveUnsavedWork().then(() => {
      lock()
      this.leaveEditor()
    }, lock)
  }

  private freeSeat() {
    if (this.device.server.seat === this) this.device.server.seat = undefined
  }

  async close() {
    this.saver.keepUnsaved()
    const saving = saveToLeave(this.store, this.client, this.saver).catch(ignore)
    await Promise.race([saving, pause(8000)])
    this.leaveEditor()
    this.freeSeat()
  }

  async publish() {
    const { store, saver, client } = this
    const { draft } = store.getState().editorState
    if (!draft) return
    const { mutation } = PublishDraftToStoryMutation
    store.dispatch({ type: 'editor_is_publishing' })
    try {
      await saver.inTurn(sync =>
        saver.sendWords(sync, true, input =>
          client.mutate({ mutation, variables: { draft: input } }),
        ),
      )
    } catch (failure) {
      const outcome = await findOutcome(store, client, failure)
      if (!outcome?.hasWords) return store.dispatch({ type: 'editor_is_done_publishing' })
    }
    saver.release(draft)
    this.leaveEditor()
  }

  pressHome() {
    this.saver.keepUnsaved()
    if (!this.store.getState().editorState.disableEditing) this.saver.save().catch(ignore)
  }

  end() {
    this.pressHome()
    // What this instance still does must change nothing any more.
    this.storage = new Map(this.storage)
    this.isDead = true
    this.freeSeat()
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

  /** Unlike `loseSignal` both sides notice it. */
  loseSocket() {
    this.loseSignal()
    this.freeSeat()
    this.store.dispatch({ type: 'set_socket_failed', hasSocketFailed: true })
    this.device.events = [() => this.takeSeat()]
  }

  reconnect() {
    if (this.device.isOffline) this.device.returnedAt = Date.now()
    this.device.isOffline = false
    this.device.isMissingEvents = false
    // The socket comes back later than the first request.
    for (const arrive of this.device.events.splice(0)) setTimeout(arrive, 2500)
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
    const { typed, name } = this.device
    this.edit(text => {
      const word = `${name}${typed.length}`
      typed.push(word)
      return `${text}${word}. `
    })
  }

  /** Removes the last word on purpose. */
  erase() {
    this.edit(text => {
      const word = wordsIn(text).at(-1)
      if (!word) return text
      this.device.erased.push(word)
      return text.replace(`${word}. `, '')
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

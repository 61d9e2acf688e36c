import { Editor } from 'slate'
import { HistoryEditor } from 'slate-history'
import { ReactEditor } from 'slate-react'
import type { Media, StoryAddOn } from '@/core/data/types'
import type {
  Cover,
  MessageToApp,
  MessageToPage,
  StoryValue,
} from '@/features/writing/editor/bridge/messages'
import { createStoryEditor, type StoryEditor } from './model/createStoryEditor'
import { embedPasted } from './model/embeds'
import { applyFormat, getToolbarStatus } from './model/formats'
import { getLinkRequest, insertLink, removeLink } from './model/links'
import { getPictureIDs, insertPicture, type PicturePlace, reservePlace } from './model/pictures'
import { toPageValue, toStoryValue } from './model/storyValue'

export interface PageState extends Cover {
  isLoaded: boolean
  isLocked: boolean
  addOns: StoryAddOn[]
  /** The picture that is being uploaded. It is no part of the document, so no undo can reach it. */
  upload: { preview: string; place: PicturePlace; image?: Media } | null
}

export type Session = ReturnType<typeof createSession>

/** One story being written: does what the app asks, and tells the app what has changed. */
export function createSession(tellApp: (message: MessageToApp) => void) {
  let state: PageState = {
    isLoaded: false,
    isLocked: true,
    addOns: [],
    coverID: null,
    isCoverApart: false,
    upload: null,
  }
  let reported = { children: [] as Editor['children'], pictures: [] as string[] }
  const told = new Map<string, string>()
  const listeners = new Set<() => void>()
  const waiting: MessageToPage[] = []

  const editor: StoryEditor = createStoryEditor({
    onAddressPasted: url =>
      embedPasted(editor, url, {
        mayEdit: () => !state.isLocked,
        onError: error => tellApp({ type: 'iframely-error', ...error }),
      }),
  })

  function update(change: Partial<PageState>) {
    state = { ...state, ...change }
    for (const listener of listeners) listener()
  }

  function receive(message: MessageToPage) {
    // It comes with every touch. The touch itself places the caret, and a scroll needs none.
    if (message.type === 'focus_editor') return window.focus()
    waiting.push(message)
    if (waiting.length > 1) return
    if (!ReactEditor.androidPendingDiffs(editor)?.length) return handleWaiting()
    // Android keyboards write into the page first; the document learns of it in a later task.
    ReactEditor.androidScheduleFlush(editor)
    setTimeout(handleWaiting)
  }

  function handleWaiting() {
    for (const message of waiting.splice(0)) handle(message)
    report()
  }

  function handle(message: MessageToPage) {
    switch (message.type) {
      case 'set_editor_value':
        return load(message.value)
      case 'disable_editor':
        update({ isLocked: message.disabled })
        return finishUpload()
      case 'set_editor_add_ons':
        return update({ addOns: message.addOns ?? [] })
      case 'set_cover_id':
        return update({ coverID: message.coverID, isCoverApart: message.isCoverApart })
      case 'continue_to_pre_publish':
        if (!state.isLoaded) return
        report()
        return tellApp({ type: 'continue_to_pre_publish', value: toStoryValue(editor.children) })
      case 'insert_image':
        update({ upload: { ...(state.upload ?? startUpload('')), image: message.image } })
        return finishUpload()
      case 'remove_image_placeholder':
        return endUpload()
      default:
        if (state.isLoaded && !state.isLocked) edit(message)
    }
  }

  function edit(message: MessageToPage) {
    // The app has already switched the pressed button, on a guess that may be wrong.
    told.delete('update_toolbar_status')
    if (message.type === 'toolbar_action' && message.action === 'link') {
      const request = getLinkRequest(editor)
      return request && tellApp(request)
    }
    if (message.type === 'toolbar_action' && message.action !== 'link') {
      applyFormat(editor, message.action)
    } else if (message.type === 'history') editor[message.history]()
    else if (message.type === 'insert_link') insertLink(editor, message.link)
    else if (message.type === 'remove_link') removeLink(editor, message.at)
    else if (message.type === 'insert_image_placeholder') {
      endUpload()
      update({ upload: startUpload(message.placeholder) })
    } else return
    focusWhenDrawn()
  }

  function load(value: StoryValue) {
    if (state.isLoaded) return
    editor.children = toPageValue(value)
    HistoryEditor.withoutSaving(editor, () => Editor.normalize(editor, { force: true }))
    reported = { children: editor.children, pictures: getPictureIDs(editor) }
    update({ isLoaded: true })
  }

  const startUpload = (preview: string) => ({ preview, place: reservePlace(editor) })

  /** A picture that arrives while the story is locked waits until the lock is lifted. */
  function finishUpload() {
    const { upload, isLocked } = state
    if (!upload?.image || isLocked) return
    insertPicture(editor, upload.image, upload.place)
    endUpload()
  }

  function endUpload() {
    state.upload?.place.release()
    update({ upload: null })
  }

  /** The app's buttons and dialogs take the focus, and the writer wants to go on typing. */
  function focusWhenDrawn(triesLeft = 30) {
    setTimeout(() => {
      if (state.isLocked || !editor.selection) return
      window.focus()
      try {
        ReactEditor.focus(editor)
      } catch {
        // It throws while what the caret stands in, such as a new link, isn't drawn yet.
        if (triesLeft > 0) requestAnimationFrame(() => focusWhenDrawn(triesLeft - 1))
      }
    })
  }

  function report() {
    if (!state.isLoaded) return
    if (editor.children !== reported.children) reportValue()
    const { undos, redos } = editor.history
    tellNews({ type: 'update_history', disabledUndo: !undos.length, disabledRedo: !redos.length })
    tellNews({ type: 'update_toolbar_status', toolbarStatus: getToolbarStatus(editor) })
  }

  function reportValue() {
    const pictures = getPictureIDs(editor)
    const hasLostPicture = reported.pictures.some(id => !pictures.includes(id))
    reported = { children: editor.children, pictures }
    tellApp({ type: 'update_editor_value', value: toStoryValue(editor.children) })
    // The app answers by freeing its picture button, which must stay busy during an upload.
    if (hasLostPicture && !state.upload) tellApp({ type: 'image_deleted' })
  }

  function tellNews(message: MessageToApp) {
    const text = JSON.stringify(message)
    if (told.get(message.type) === text) return
    told.set(message.type, text)
    tellApp(message)
  }

  return {
    editor,
    receive,
    report,
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    chooseCover(coverID: string) {
      update({ coverID, isCoverApart: false })
      tellApp({ type: 'set_cover_id', coverID })
    },
    removeAddOn: (id?: string) => tellApp({ type: 'delete_add_on', addOn: { id } }),
  }
}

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
import { embedPastedURL } from './model/embeds'
import { applyFormat, getToolbarStatus } from './model/formats'
import { createLinkDialogMessage, insertLink, removeLink } from './model/links'
import {
  getPictureIDs,
  insertPicture,
  type PicturePosition,
  reservePosition,
} from './model/pictures'
import { toPageValue, toStoryValue } from './model/storyValue'

export interface PageState extends Cover {
  isLoaded: boolean
  isLocked: boolean
  addOns: StoryAddOn[]
  /** The picture that is being uploaded. It isn't part of the document, so undo can't remove it. */
  upload: { preview: string; position: PicturePosition; image?: Media } | null
}

export type Session = ReturnType<typeof createSession>

/** The state of the story that is being written. Handles the app's messages and sends back what has changed. */
export function createSession(sendToApp: (message: MessageToApp) => void) {
  let state: PageState = {
    isLoaded: false,
    isLocked: true,
    addOns: [],
    coverID: null,
    isCoverApart: false,
    upload: null,
  }
  let lastReported = { children: [] as Editor['children'], pictures: [] as string[] }
  const lastSent = new Map<string, string>()
  const listeners = new Set<() => void>()
  const pendingMessages: MessageToPage[] = []

  const editor: StoryEditor = createStoryEditor({
    onURLPasted: url =>
      embedPastedURL(editor, url, {
        isEditable: () => !state.isLocked,
        onError: error => sendToApp({ type: 'iframely-error', ...error }),
      }),
  })

  function update(change: Partial<PageState>) {
    state = { ...state, ...change }
    for (const listener of listeners) listener()
  }

  function receive(message: MessageToPage) {
    // The app sends `focus_editor` with every touch. The caret needs no change: a tap has already placed it, and
    // scrolling doesn't move it.
    if (message.type === 'focus_editor') return window.focus()
    pendingMessages.push(message)
    if (pendingMessages.length > 1) return
    // Android keyboards change the page first, and Slate updates the document in a later task. After a tap into another word
    // of the same text it doesn't even know the caret until then. The message has to wait for this update.
    ReactEditor.androidScheduleFlush(editor)
    setTimeout(handlePendingMessages)
  }

  function handlePendingMessages() {
    for (const message of pendingMessages.splice(0)) handleMessage(message)
    report()
  }

  function handleMessage(message: MessageToPage) {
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
        return sendToApp({ type: 'continue_to_pre_publish', value: toStoryValue(editor.children) })
      case 'insert_image':
        update({ upload: { ...(state.upload ?? startUpload('')), image: message.image } })
        return finishUpload()
      case 'remove_image_placeholder':
        return endUpload()
      default:
        if (state.isLoaded && !state.isLocked) handleEdit(message)
    }
  }

  function handleEdit(message: MessageToPage) {
    // The app has already toggled the pressed button, perhaps wrongly. So the status is sent again even if it hasn't
    // changed.
    lastSent.delete('update_toolbar_status')
    if (message.type === 'toolbar_action' && message.action === 'link') {
      const request = createLinkDialogMessage(editor)
      return request && sendToApp(request)
    }
    if (message.type === 'toolbar_action' && message.action !== 'link') {
      applyFormat(editor, message.action)
    } else if (message.type === 'history') editor[message.history]()
    else if (message.type === 'insert_link') insertLink(editor, message.link)
    else if (message.type === 'remove_link') removeLink(editor, message.at)
    else if (message.type === 'open_keyboard') {
      // Chromium only opens the keyboard when an element gets the focus.
      ReactEditor.blur(editor)
    } else if (message.type === 'insert_image_placeholder') {
      endUpload()
      update({ upload: startUpload(message.placeholder) })
    } else return
    focusWhenRendered()
  }

  function load(value: StoryValue) {
    if (state.isLoaded) return
    editor.children = toPageValue(value)
    HistoryEditor.withoutSaving(editor, () => Editor.normalize(editor, { force: true }))
    lastReported = { children: editor.children, pictures: getPictureIDs(editor) }
    update({ isLoaded: true })
  }

  const startUpload = (preview: string) => ({ preview, position: reservePosition(editor) })

  /** If the story is locked when the upload ends, the picture is inserted after the lock is lifted. */
  function finishUpload() {
    const { upload, isLocked } = state
    if (!upload?.image || isLocked) return
    insertPicture(editor, upload.image, upload.position)
    endUpload()
  }

  function endUpload() {
    state.upload?.position.release()
    update({ upload: null })
  }

  /**
   * Returns the focus to the editor, so that the writer can go on typing after pressing a button or closing a dialog of
   * the app.
   */
  function focusWhenRendered(triesLeft = 30) {
    setTimeout(() => {
      if (state.isLocked || !editor.selection) return
      window.focus()
      try {
        ReactEditor.focus(editor)
      } catch {
        // `focus` throws while the element with the caret, such as a new link, hasn't been rendered yet.
        if (triesLeft > 0) requestAnimationFrame(() => focusWhenRendered(triesLeft - 1))
      }
    })
  }

  function report() {
    if (!state.isLoaded) return
    if (editor.children !== lastReported.children) reportValue()
    const { undos, redos } = editor.history
    sendIfChanged({
      type: 'update_history',
      disabledUndo: !undos.length,
      disabledRedo: !redos.length,
    })
    sendIfChanged({ type: 'update_toolbar_status', toolbarStatus: getToolbarStatus(editor) })
  }

  function reportValue() {
    const pictures = getPictureIDs(editor)
    const wasPictureRemoved = lastReported.pictures.some(id => !pictures.includes(id))
    lastReported = { children: editor.children, pictures }
    sendToApp({ type: 'update_editor_value', value: toStoryValue(editor.children) })
    // After `image_deleted` the app enables its picture button, which must stay disabled during an upload.
    if (wasPictureRemoved && !state.upload) sendToApp({ type: 'image_deleted' })
  }

  function sendIfChanged(message: MessageToApp) {
    const text = JSON.stringify(message)
    if (lastSent.get(message.type) === text) return
    lastSent.set(message.type, text)
    sendToApp(message)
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
      sendToApp({ type: 'set_cover_id', coverID })
    },
    removeAddOn: (id?: string) => sendToApp({ type: 'delete_add_on', addOn: { id } }),
  }
}

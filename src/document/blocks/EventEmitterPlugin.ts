// A part of the document library that neither the app nor its editor uses.

import { createEmitter, type Emitter } from '@/platform/emitter'
import type { DocumentEditor } from '../frame/types'

export const EventEmitterPlugin = { on, emit }

interface EditorEvent {
  name: string
  payload?: unknown
}

const emitters = new WeakMap<DocumentEditor, Emitter<EditorEvent>>()

/**
 * Calls `listener` for each event with this name that `emit` sends for this editor. Returns the function that removes
 * the listener.
 */
function on(editor: DocumentEditor, name: string, listener: (payload?: unknown) => void) {
  const emitter = emitters.get(editor) ?? createEmitter<EditorEvent>()
  emitters.set(editor, emitter)
  return emitter.on(event => event.name === name && listener(event.payload))
}

function emit(editor: DocumentEditor, name: string, payload?: unknown) {
  emitters.get(editor)?.emit({ name, payload })
}

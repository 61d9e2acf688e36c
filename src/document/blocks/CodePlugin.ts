// A part of the document library that neither the app nor its editor uses.

import type { KeyHandler } from '../frame/types'
import { getCurrentBlock } from './blockCommands'

/** Enter starts a new line inside the block of code. */
const onKeyDown: KeyHandler = (event, editor, next) => {
  if (event.key !== 'Enter' || getCurrentBlock(editor)?.[0].type !== 'code-block') return next()
  event.preventDefault()
  editor.insertText('\n')
}

export const CodePlugin = { onKeyDown }

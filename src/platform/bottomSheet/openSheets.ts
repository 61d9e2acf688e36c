import type { BottomSheetHandle } from './types'

type Sheet = Pick<BottomSheetHandle, 'close'>

const sheets: Sheet[] = []

/** All sheets on the screen, whichever part of it opened them. */
export const openSheets = {
  add(sheet: Sheet) {
    sheets.push(sheet)
    return () => {
      const index = sheets.indexOf(sheet)
      if (index >= 0) sheets.splice(index, 1)
    }
  },
  /** Tells whether there was one. */
  closeTopmost(): boolean {
    const topmost = sheets.at(-1)
    topmost?.close()
    return topmost !== undefined
  },
  closeAll() {
    for (const sheet of [...sheets]) sheet.close()
  },
}

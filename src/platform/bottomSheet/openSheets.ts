import type { BottomSheetHandle } from './types'

type Sheet = Pick<BottomSheetHandle, 'close'>

const sheets: Sheet[] = []

/** The open sheets of the whole app, the topmost one last. */
export const openSheets = {
  add(sheet: Sheet) {
    sheets.push(sheet)
    return () => {
      const index = sheets.indexOf(sheet)
      if (index >= 0) sheets.splice(index, 1)
    }
  },
  /** Returns whether a sheet was open. */
  closeTopmost(): boolean {
    const topmost = sheets.at(-1)
    topmost?.close()
    return topmost !== undefined
  },
  closeAll() {
    for (const sheet of [...sheets]) sheet.close()
  },
}

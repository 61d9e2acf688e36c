import type { RefObject } from 'react'

export interface Position {
  x: number
  y: number
}

/** Whether the sheet is open, or to be opened again, or only the button is out. */
export type SearchState = 'hidden' | 'bottomSheet'

/** What a screen remembers of its floating search while it is covered. */
export interface SavedSearch {
  state: SearchState
  /** Where the reader has left the button. */
  position?: Position
}

/** The screen that the search floats over. */
export interface SearchHost {
  name: string
  params?: object
}

export interface SearchFloatingButtonHandle {
  /** Fades the button in, unless the search bar is there. */
  show(): void
  /** Fades the button out, so that what it covered can be pressed. It keeps its place. */
  hide(): void
  /** Whether there is a button at all. */
  setShow(isShown: boolean): void
}

export interface FloatingSearchBarHandle {
  readonly visible: boolean
  setKeyword(text: string): void
  setShow(isShown: boolean): void
}

export interface FloatingSearchLayerProps {
  host: SearchHost
  button: RefObject<SearchFloatingButtonHandle | null>
  saved: RefObject<SavedSearch>
  /** Opens the sheet again that was open when the reader left. */
  restoreOnFocus: boolean
}

import type { RefObject } from 'react'

export interface Position {
  x: number
  y: number
}

/** "bottomSheet" if the sheet is open, or is to be opened again. "hidden" if only the button is visible. */
export type SearchState = 'hidden' | 'bottomSheet'

/** The state of a screen's floating search, which is saved while another screen covers it. */
export interface SavedSearch {
  state: SearchState
  /** The position to which the reader has dragged the button. */
  position?: Position
}

/** The screen below the floating search. */
export interface SearchHost {
  name: string
  params?: object
}

export interface SearchFloatingButtonHandle {
  /** Fades in the button, unless the search bar is visible. */
  show(): void
  /** Fades out the button and makes it ignore presses, so that the content below it can be pressed. */
  hide(): void
  /** Mounts or unmounts the button. */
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
  /** Opens the sheet again if it was open when the reader left the screen. */
  restoreOnFocus: boolean
}

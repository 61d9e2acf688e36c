import { createContext, type ReactNode, use } from 'react'
import type { Position, SearchHost, SearchState } from './types'

interface SearchFloatingContextValue {
  host: SearchHost
  /** Shows the search bar instead of the button. */
  showSearchBar: () => void
  /** Sets the function that opens the sheet, or null when the button has unmounted. */
  setOnBottomSheetRequest: (open: (() => void) | null) => void
  updatePosition: (position: Position) => void
  updateVisibilityState: (state: SearchState) => void
}

export const SearchFloatingContext = createContext<SearchFloatingContextValue | null>(null)

interface ProviderProps {
  value: SearchFloatingContextValue
  children?: ReactNode
}

export const SearchFloatingProvider = ({ value, children }: ProviderProps) => (
  <SearchFloatingContext value={value}>{children}</SearchFloatingContext>
)

export function useSearchFloatingContext() {
  const value = use(SearchFloatingContext)
  if (!value) throw new Error('useSearchFloating must be used within a search provider scope')
  return value
}

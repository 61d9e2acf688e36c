import { createContext, type ReactNode, use } from 'react'
import type { Position, SearchHost, SearchState } from './types'

interface SearchFloatingContextValue {
  host: SearchHost
  /** The search bar takes the button's place. */
  showSearchBar: () => void
  /** Takes what opens the sheet, or null once nothing does. */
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

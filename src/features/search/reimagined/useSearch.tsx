import { useIsFocused, useRoute } from '@react-navigation/native'
import { type ComponentType, lazy, type ReactNode, Suspense, useEffect, useRef } from 'react'
import type {
  FloatingSearchLayerProps,
  Position,
  SavedSearch,
  SearchFloatingButtonHandle,
} from './floating/types'

interface Options {
  /** The React `key` of `FloatingSearchLayer`. The default is the route's name. */
  tag?: string
  enabled?: boolean
  restoreOnFocus?: boolean
  initialPosition?: Position
}

interface FloatingSearch {
  /** Call this at every scroll event of the screen's list. It hides the button until the list stops. */
  onScroll: () => void
  /** The button and the search bar, which float above the list. Render them beside the list, not inside it. */
  SearchComponents: ReactNode
}

/** In milliseconds. The button appears again when the list hasn't scrolled for this time. */
const IDLE_TIME = 400

/** The floating search of a screen. Its state is saved while another screen covers this one. */
export function useSearch({
  tag,
  enabled = true,
  restoreOnFocus = true,
  initialPosition,
}: Options = {}): FloatingSearch {
  const button = useRef<SearchFloatingButtonHandle>(null)
  const saved = useRef<SavedSearch>({ state: 'hidden', position: initialPosition })
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  return {
    onScroll() {
      if (timer.current === undefined) button.current?.hide()
      clearTimeout(timer.current)
      timer.current = setTimeout(() => {
        timer.current = undefined
        button.current?.show()
      }, IDLE_TIME)
    },
    SearchComponents: enabled ? (
      <FocusedSearch tag={tag} button={button} saved={saved} restoreOnFocus={restoreOnFocus} />
    ) : null,
  }
}

type FocusedSearchProps = Omit<FloatingSearchLayerProps, 'host'> & { tag?: string }

/** Reads `useIsFocused` here rather than in the screen, which would re-render with each change. */
function FocusedSearch({ tag, ...search }: FocusedSearchProps) {
  const host = useRoute()
  if (!useIsFocused()) return null
  return (
    <Suspense fallback={null}>
      <FloatingSearchLayer key={tag ?? host.name} host={host} {...search} />
    </Suspense>
  )
}

/**
 * Loaded one second after the screen has rendered, so that it doesn't delay the screen. If its code can't be fetched,
 * the screen has no search.
 */
const FloatingSearchLayer = lazy(
  async (): Promise<{ default: ComponentType<FloatingSearchLayerProps> }> => {
    await new Promise(resolve => setTimeout(resolve, 1000))
    return import('./floating/FloatingSearchLayer').catch(() => ({ default: () => null }))
  },
)

import { useIsFocused, useRoute } from '@react-navigation/native'
import { type ComponentType, lazy, type ReactNode, Suspense, useEffect, useRef } from 'react'
import type {
  FloatingSearchLayerProps,
  Position,
  SavedSearch,
  SearchFloatingButtonHandle,
} from './floating/types'

interface Options {
  /** Identity of the floating search, the route's name unless given. */
  tag?: string
  enabled?: boolean
  restoreOnFocus?: boolean
  initialPosition?: Position
}

interface FloatingSearch {
  /** Takes every scroll event of the screen's list. */
  onScroll: () => void
  /** Drawn before the list, which it floats over. */
  SearchComponents: ReactNode
}

/** How long the list must have rested until the button returns, in milliseconds. */
const REST_TIME = 400

/** The floating search of one screen, which remembers how the reader left it. */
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
      }, REST_TIME)
    },
    SearchComponents: enabled ? (
      <FocusedSearch tag={tag} button={button} saved={saved} restoreOnFocus={restoreOnFocus} />
    ) : null,
  }
}

type FocusedSearchProps = Omit<FloatingSearchLayerProps, 'host'> & { tag?: string }

/** Follows the focus by itself, so that the screen isn't drawn anew for it. */
function FocusedSearch({ tag, ...search }: FocusedSearchProps) {
  const host = useRoute()
  if (!useIsFocused()) return null
  return (
    <Suspense fallback={null}>
      <FloatingSearchLayer key={tag ?? host.name} host={host} {...search} />
    </Suspense>
  )
}

/** The first screen comes first. Where the code can't be had, the screen does without a search. */
const FloatingSearchLayer = lazy(
  async (): Promise<{ default: ComponentType<FloatingSearchLayerProps> }> => {
    await new Promise(resolve => setTimeout(resolve, 1000))
    return import('./floating/FloatingSearchLayer').catch(() => ({ default: () => null }))
  },
)

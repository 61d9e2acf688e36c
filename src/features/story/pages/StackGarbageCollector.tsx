import { CommonActions, type NavigationState, useRoute } from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { backButton } from '@/platform/backButton'
import { afterInteractions } from '@/shell/afterInteractions'

interface Props {
  navigation: {
    getState: () => NavigationState
    dispatch: (action: CommonActions.Action) => void
  }
  /** Only the boolean counts: an address can bring a text. */
  shoudDoGarbageCollect?: unknown
  children?: ReactNode
}

/** A page that is drawn anew, as after a refresh, has done its part already. */
const handledRoutes = new Set<string>()

/** Keeps a chain of stories, each opened from the one before, from growing the stack for ever. */
export function StackGarbageCollector({ navigation, shoudDoGarbageCollect, children }: Props) {
  const { key } = useRoute()
  const prune = useEffectEvent(() => {
    if (shoudDoGarbageCollect !== true || handledRoutes.has(key)) return
    if (backButton.keepsEveryStep) return
    handledRoutes.add(key)
    const state = navigation.getState()
    const pruned = withoutOldStory(state, key)
    if (pruned !== state) navigation.dispatch(CommonActions.reset(pruned))
  })
  useEffect(() => afterInteractions(() => prune()), [])
  return children
}

/** The stack without the story two places below the page, provided that the page is still on top. */
export function withoutOldStory<State extends NavigationState>(state: State, key: string): State {
  const { routes, index } = state
  const isOnTop = routes[index]?.key === key
  if (!isOnTop || routes[index - 2]?.name !== 'DetailStory') return state
  const kept = routes.filter((_, place) => place !== index - 2)
  return { ...state, routes: kept, index: kept.length - 1 }
}

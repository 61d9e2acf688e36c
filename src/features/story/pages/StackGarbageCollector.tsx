import { CommonActions, type NavigationState, useRoute } from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { backButton } from '@/platform/backButton'
import { afterInteractions } from '@/shell/afterInteractions'

interface Props {
  navigation: {
    getState: () => NavigationState
    dispatch: (action: CommonActions.Action) => void
  }
  /** `true` removes the story two screens below. The type is `unknown`, because a link can pass a string. */
  shoudDoGarbageCollect?: unknown
  children?: ReactNode
}

/**
 * The keys of the routes that have already removed a story. A screen that mounts again, for example after a refresh,
 * must not remove a second one.
 */
const handledRoutes = new Set<string>()

/** Limits the stack when a reader opens one story from another: the story two screens below is removed. */
export function StackGarbageCollector({ navigation, shoudDoGarbageCollect, children }: Props) {
  const { key } = useRoute()
  const removeStoryBelow = useEffectEvent(() => {
    if (shoudDoGarbageCollect !== true || handledRoutes.has(key)) return
    if (backButton.keepsAllScreensInHistory) return
    handledRoutes.add(key)
    const state = navigation.getState()
    const newState = removeOldStory(state, key)
    if (newState !== state) navigation.dispatch(CommonActions.reset(newState))
  })
  useEffect(() => afterInteractions(() => removeStoryBelow()), [])
  return children
}

/** The stack without the story two places below this page. Unchanged if the page is no longer on top. */
export function removeOldStory<State extends NavigationState>(state: State, key: string): State {
  const { routes, index } = state
  const isOnTop = routes[index]?.key === key
  if (!isOnTop || routes[index - 2]?.name !== 'DetailStory') return state
  const remaining = routes.filter((_, position) => position !== index - 2)
  return { ...state, routes: remaining, index: remaining.length - 1 }
}

import { CommonActions, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { useStackNavigation } from '@/navigation/routes'

/** Takes earlier screens of the same route out of the stack: the audio pages lead to each other without end. */
export function useOnlyRoute() {
  const navigation = useStackNavigation()
  const { name, key } = useRoute()
  useEffect(() => {
    const state = navigation.getState()
    const routes = state.routes.filter(route => route.name !== name || route.key === key)
    if (routes.length === state.routes.length) return
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }))
  }, [navigation, name, key])
}

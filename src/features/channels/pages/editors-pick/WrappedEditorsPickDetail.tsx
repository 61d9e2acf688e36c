import { CommonActions, type NavigationState, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { paramsOf, useStackNavigation } from '@/navigation/routes'
import { backButton } from '@/platform/backButton'
import { afterInteractions } from '@/shell/afterInteractions'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { EditorsPickDetailPage } from './EditorsPickDetailPage'
import type { EditorsPickProps } from './useGetEditorsPickTopicDetailData'

/** An editors' pick. Its stories lead back to it, so the stack keeps only its latest page. */
export function WrappedEditorsPickDetail(props: EditorsPickProps) {
  const { id, slug } = props.topic
  const navigation = useStackNavigation()
  const { key } = useRoute()
  useEffect(() => {
    if (backButton.keepsEveryStep) return
    return afterInteractions(() => {
      const state = navigation.getState()
      const pruned = withoutEarlierVisits(state, key, slug)
      if (pruned !== state) navigation.dispatch(CommonActions.reset(pruned))
    })
  }, [navigation, key, slug])

  const context = { source: id, premium_topic: 'no', editors_pick: 'yes' }
  return (
    <Track part={{ page: PageTypes.DETAIL_TOPIC, context }}>
      <EditorsPickDetailPage {...props} />
    </Track>
  )
}

/** The stack without the topic's other pages, provided that the page of `key` is the one on top. */
export function withoutEarlierVisits<State extends NavigationState>(
  state: State,
  key: string,
  slug: string,
): State {
  if (state.routes[state.index]?.key !== key) return state
  const routes = state.routes.filter(
    route => route.key === key || route.name !== 'TopicDetail' || paramsOf(route).slug !== slug,
  )
  if (routes.length === state.routes.length) return state
  return { ...state, routes, index: routes.length - 1 }
}

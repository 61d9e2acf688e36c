import { CommonActions, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { useStackNavigation } from '@/navigation/routes'
import { backButton } from '@/platform/backButton'
import { afterInteractions } from '@/shell/afterInteractions'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { EditorsPickDetailPage } from './EditorsPickDetailPage'
import { removeEarlierPages } from './removeEarlierPages'
import type { EditorsPickProps } from './useGetEditorsPickTopicDetailData'

/**
 * The page of an editors' pick. Its stories link back to the topic, which opens this page again. `removeEarlierPages`
 * then removes the previous instance from the stack.
 */
export function WrappedEditorsPickDetail(props: EditorsPickProps) {
  const { id, slug } = props.topic
  const navigation = useStackNavigation()
  const { key } = useRoute()
  useEffect(() => {
    if (backButton.keepsAllScreensInHistory) return
    return afterInteractions(() => {
      const state = navigation.getState()
      const newState = removeEarlierPages(state, key, slug)
      if (newState !== state) navigation.dispatch(CommonActions.reset(newState))
    })
  }, [navigation, key, slug])

  const context = { source: id, premium_topic: 'no', editors_pick: 'yes' }
  return (
    <Track part={{ page: PageTypes.DETAIL_TOPIC, context }}>
      <EditorsPickDetailPage {...props} />
    </Track>
  )
}

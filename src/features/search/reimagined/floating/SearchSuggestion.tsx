import { useEffect, useState } from 'react'
import type { ViewStyle } from 'react-native'
import Animated, {
  FadeIn,
  FadeOut,
  LinearTransition,
  useReducedMotion,
} from 'react-native-reanimated'
import { keepFocus } from '@/platform/textField'
import { BaseButton, LoadMoreView, Text, View } from '@/uikit2'
import { useSearchAllTopicsV2Query } from '../../operations/SearchAllTopicsV2Query'

interface Props {
  /** Whether to fetch and show suggestions. */
  visible: boolean
  value: string
  onSelect: (name: string) => void
}

/** Topics that match the text in the search field. */
export function SearchSuggestion({ visible, value, onSelect }: Props) {
  const query = useDebounced(value.trim(), 300)
  const isEnabled = visible && query.length >= 2
  const isMotionReduced = useReducedMotion()
  const { data, loading } = useSearchAllTopicsV2Query({
    variables: { query, cursor: '1', cursorType: 'PAGE', size: 5 },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    skip: !isEnabled,
  })
  const topics = data?.SearchAllTopicsV2?.edges ?? []

  if (!isEnabled || !(loading || topics.length)) return null
  return (
    <Animated.View
      entering={FadeIn.duration(150)}
      exiting={FadeOut.duration(150)}
      // With animations turned off on the phone, Reanimated 4.5 would keep the box in the place and size of its loading
      // indicator, and the search field would cover all topics but the first. Can go with Reanimated 4.6.
      layout={isMotionReduced ? undefined : LinearTransition.duration(180)}
      style={boxStyle}
      {...keepFocus}
    >
      <View backgroundColorScheme="primary" borderRadius={8} depth={2} minHeight={48}>
        {topics.map(({ id, name }) => (
          <BaseButton key={id} style={rowStyle} onClick={() => onSelect(name ?? '')}>
            <Text numberOfLines={1}>{name}</Text>
          </BaseButton>
        ))}
        {!topics.length && <LoadMoreView type="LOADER" />}
      </View>
    </Animated.View>
  )
}

/** Returns a new `value` only after it hasn't changed for `pause` milliseconds. */
function useDebounced(value: string, pause: number) {
  const [debounced, setDebounced] = useState(value)
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(value), pause)
    return () => clearTimeout(timer)
  }, [value, pause])
  return debounced
}

const boxStyle: ViewStyle = { position: 'absolute', right: 0, bottom: 70, left: 0 }
const rowStyle: ViewStyle = { minHeight: 48, paddingHorizontal: 16, justifyContent: 'center' }

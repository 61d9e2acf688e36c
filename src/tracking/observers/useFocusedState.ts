import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'

/** The screen's focus, one frame late; false at once when the screen is about to be removed. */
export function useFocusedState() {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const [focused, setFocused] = useState(isFocused)
  useEffect(() => {
    const frame = requestAnimationFrame(() => setFocused(isFocused))
    return () => cancelAnimationFrame(frame)
  }, [isFocused])
  useEffect(() => navigation.addListener('beforeRemove', () => setFocused(false)), [navigation])
  return focused
}

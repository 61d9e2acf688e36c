import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'

/** `useIsFocused`, updated one frame later, and false as soon as the screen is about to be removed. */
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

import { useHeaderHeight } from '@react-navigation/elements'
import { type ComponentType, type ReactNode, useEffect, useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { View } from '@/uikit'

/** How long the header's height may still change after a screen has opened, in milliseconds. */
const SETTLING_TIME = 250

/** Pages of the first kit generation know no header that lies over them: they start below it. */
export function OldPageWrapper({ children }: { children?: ReactNode }) {
  const headerHeight = useHeaderHeight()
  const { top, bottom } = useSafeAreaInsets()
  const [paddingTop, setPaddingTop] = useState<number>()

  useEffect(() => {
    const timer = setTimeout(() => setPaddingTop(headerHeight || top), SETTLING_TIME)
    return () => clearTimeout(timer)
  }, [headerHeight, top])

  if (!children || paddingTop === undefined) return null
  return (
    // Their cards have this ground, which in the dark isn't quite the navigator's.
    <View flex={1} backgroundColorScheme="primary" style={{ paddingTop, paddingBottom: bottom }}>
      {children}
    </View>
  )
}

/** The app itself doesn't use it. */
export function withOldPageWrapper<Props extends object>(Screen: ComponentType<Props>) {
  return (props: Props) => (
    <OldPageWrapper>
      <Screen {...props} />
    </OldPageWrapper>
  )
}

import { useHeaderHeight } from '@react-navigation/elements'
import { type ComponentType, type ReactNode, useEffect, useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { View } from '@/uikit'

/** In milliseconds. After a screen has opened, the height of its header can change for this long. */
const SETTLING_TIME = 250

/** Pages that use `uikit` expect to start below the header, so this adds its height as padding. */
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
    // The background of the cards in `uikit`. In the dark theme it differs slightly from the navigator's.
    <View flex={1} backgroundColorScheme="primary" style={{ paddingTop, paddingBottom: bottom }}>
      {children}
    </View>
  )
}

/** Not used by the app itself. */
export function withOldPageWrapper<Props extends object>(Screen: ComponentType<Props>) {
  return (props: Props) => (
    <OldPageWrapper>
      <Screen {...props} />
    </OldPageWrapper>
  )
}

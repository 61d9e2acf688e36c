import { useHeaderHeight } from '@react-navigation/elements'
import type { ReactNode } from 'react'
import { View } from '@/uikit2'

/** For what fills a page of the default interface, whose header lies over it. */
export function BelowHeader({ children }: { children: ReactNode }) {
  return (
    <View flex={1} flexDirection="column" style={{ paddingTop: useHeaderHeight() }}>
      {children}
    </View>
  )
}

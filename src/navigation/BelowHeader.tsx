import { useHeaderHeight } from '@react-navigation/elements'
import type { ReactNode } from 'react'
import { View } from '@/uikit2'

/**
 * For content that fills a page of the default interface. The header is transparent and lies over the page, so this
 * adds its height as padding.
 */
export function BelowHeader({ children }: { children: ReactNode }) {
  return (
    <View flex={1} flexDirection="column" style={{ paddingTop: useHeaderHeight() }}>
      {children}
    </View>
  )
}

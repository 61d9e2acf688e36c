import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Keeps a sheet's buttons clear of the system's navigation bar. */
export function SheetBody({ fills, children }: { fills?: boolean; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[{ paddingBottom: bottom }, fills ? { flex: 1 } : { flexShrink: 1 }]}>
      {children}
    </View>
  )
}

import type { RenderNodeProps } from '@/document/engine/types'
import { Text, View } from '@/uikit2'

/** A quote under a large opening mark. */
export function BigQuoteView({ attributes, children }: RenderNodeProps) {
  return (
    <View {...attributes} position="relative">
      <Text family="serif" fontWeight="bold" style={markStyle}>
        “
      </Text>
      {children}
    </View>
  )
}

const markStyle = { position: 'absolute', top: -3, left: 0, fontSize: 60, lineHeight: 64 } as const

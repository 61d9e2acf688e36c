import type { RenderNodeProps } from '@/document/engine/types'
import { Text, View } from '@/uikit2'

/** The text of a big quote, with space for the quotation mark on its left. */
export function BigQuoteContentView({ attributes, children }: RenderNodeProps) {
  return (
    <View {...attributes} flexDirection="row" style={{ marginLeft: 48 }}>
      <Text size="extra-large" family="serif" style={{ flexShrink: 1 }}>
        {children}
      </Text>
    </View>
  )
}

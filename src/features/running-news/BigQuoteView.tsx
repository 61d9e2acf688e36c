import type { RenderNodeProps } from '@/document/engine/types'
import { Text, View } from '@/uikit2'
import { BigQuoteContentView } from './BigQuoteContentView'

/** A quote with a large opening quotation mark. */
export function BigQuoteView(props: RenderNodeProps) {
  const { attributes, children } = props
  const hasOwnWords = children.some(child => child.props.node.object === 'text')
  return (
    <View {...attributes} position="relative">
      <Text family="serif" fontWeight="bold" style={markStyle}>
        “
      </Text>
      {hasOwnWords ? <BigQuoteContentView {...props} /> : children}
    </View>
  )
}

const markStyle = { position: 'absolute', top: -3, left: 0, fontSize: 60, lineHeight: 64 } as const

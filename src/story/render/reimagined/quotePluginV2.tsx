import type { RenderNodeProps, RenderPlugin } from '@/document/engine/types'
import { BigQuoteContentView } from '@/features/running-news/BigQuoteContentView'
import { BigQuoteView } from '@/features/running-news/BigQuoteView'
import { colors, useTheme, View } from '@/uikit2'
import { flowTexts, isInText } from './flowTexts'
import { StoryText } from './StoryText'

export const quotePluginV2: RenderPlugin = {
  renderNode(props, _editor, next) {
    switch (props.node.type) {
      case 'quote':
        return <QuoteView {...props} />
      case 'quote-content':
        return flowTexts(props.children, { ...props.attributes, size: 'regular' })
      case 'quote-author':
        return <QuoteAuthorContentView {...props} />
      case 'big-quote':
        return <BigQuoteView {...props} />
      case 'big-quote-content':
        return <BigQuoteContentView {...props} />
      default:
        return next()
    }
  },
}

function QuoteView({ attributes, children }: RenderNodeProps) {
  const { scheme } = useTheme()
  if (children.length === 0) return null
  const line = {
    borderLeftWidth: 5,
    borderLeftColor: colors[scheme.textSecondary],
    paddingLeft: 10,
  }
  return (
    <View {...attributes} style={line}>
      {flowTexts(children, { size: 'regular' })}
    </View>
  )
}

function QuoteAuthorContentView({ attributes, children }: RenderNodeProps) {
  if (!children.every(isInText)) return flowTexts(children, { size: 'regular' })
  return (
    <StoryText
      {...attributes}
      size="small"
      family="default"
      fontWeight="bold"
      colorScheme="secondary"
    >
      {children}
    </StoryText>
  )
}

import type { ComponentType, ReactNode } from 'react'
import type { RenderNodeProps, RenderPlugin } from '@/document/engine/types'
import { BigQuoteContentView } from '@/features/running-news/BigQuoteContentView'
import { BigQuoteView } from '@/features/running-news/BigQuoteView'
import { colors, useTheme, View } from '@/uikit'
import type { StoryTextProps } from './createStoryText'
import { groupTexts, isInText } from './groupTexts'
import { StoryText } from './StoryText'

interface Options {
  Text: ComponentType<StoryTextProps>
  /** Renders a small quote with a line at its side. */
  Quote: ComponentType<{ children: ReactNode }>
  BigQuote: ComponentType<RenderNodeProps>
}

/** Renders small quotes, with their source, and big ones. */
export const createQuotePlugin = ({ Text, Quote, BigQuote }: Options): RenderPlugin => ({
  renderNode(props, _editor, next) {
    const { attributes, node, children } = props
    const words = () => groupTexts(Text, children, { ...attributes, size: 'regular' })
    switch (node.type) {
      case 'quote':
        return children.length > 0 && <Quote>{words()}</Quote>
      case 'quote-content':
        return words()
      case 'quote-author':
        if (!children.every(isInText)) return words()
        return (
          <Text
            {...attributes}
            size="small"
            family="default"
            fontWeight="bold"
            colorScheme="secondary"
          >
            {children}
          </Text>
        )
      case 'big-quote':
        return <BigQuote {...props} />
      case 'big-quote-content':
        return <BigQuoteContentView {...props} />
      default:
        return next()
    }
  },
})

function QuoteDate({ children }: { children: ReactNode }) {
  const { story } = useTheme()
  const line = { borderLeftWidth: 5, borderLeftColor: colors[story.quote.small] }
  return (
    <View marginBottom={10} paddingLeft={10} paddingTop={10} style={line}>
      {children}
    </View>
  )
}

const BigQuoteWrapper = (props: RenderNodeProps) => (
  <View marginY={16}>
    <BigQuoteView {...props} />
  </View>
)

export const quotePlugin = createQuotePlugin({
  Text: StoryText,
  Quote: QuoteDate,
  BigQuote: BigQuoteWrapper,
})

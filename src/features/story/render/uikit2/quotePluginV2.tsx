import type { ReactNode } from 'react'
import { BigQuoteView } from '@/features/running-news/BigQuoteView'
import { colors, useTheme, View } from '@/uikit2'
import { createQuotePlugin } from '../uikit/quotePlugin'
import { StoryText } from './StoryText'

function QuoteView({ children }: { children: ReactNode }) {
  const { scheme } = useTheme()
  const line = {
    borderLeftWidth: 5,
    borderLeftColor: colors[scheme.textSecondary],
    paddingLeft: 10,
  }
  return <View style={line}>{children}</View>
}

export const quotePluginV2 = createQuotePlugin({
  Text: StoryText,
  Quote: QuoteView,
  BigQuote: BigQuoteView,
})

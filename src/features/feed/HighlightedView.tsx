import { View, type ViewProps } from '@/uikit/core/primitives/View'
import { useTheme } from '@/uikit/core/theme/ThemeProvider'

/** A box that stands out while `highlighted`. */
export function HighlightedView({ highlighted, ...view }: ViewProps & { highlighted?: boolean }) {
  const { newsCard } = useTheme()
  const background = highlighted ? { backgroundColor: newsCard.background.highlight } : {}
  return <View {...view} {...background} />
}

import { useTheme, View, type ViewProps } from '@/uikit'

/** A `View` with a coloured background while `highlighted`. */
export function HighlightedView({ highlighted, ...view }: ViewProps & { highlighted?: boolean }) {
  const { newsCard } = useTheme()
  const background = highlighted ? { backgroundColor: newsCard.background.highlight } : {}
  return <View {...view} {...background} />
}
